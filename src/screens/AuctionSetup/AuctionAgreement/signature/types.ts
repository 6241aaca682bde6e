/** What the modal asks of the input in use. */
export interface SignatureCaptureHandle {
  clear: () => void;
  /** The signature, or nothing while the input is empty. */
  getDataURL: () => Promise<string | undefined>;
}
