export interface PdfViewProps {
  /** The document's address, on the device or in the network. */
  source: string;
  /** The document cannot be shown. */
  onError?: (error: unknown) => void;
  /** A link in the document was pressed. Nothing is opened without it. */
  onPressLink?: (address: string) => void;
}
