/** A failed pick fails with an error whose message is one of these. */
export const FilePickerErrors = {
  CAMERA: 'CameraError',
  MEDIA_LIBRARY: 'MediaLibraryError',
  DOCUMENT_PICKER: 'DocumentPickerError',
  SIZE_ERROR: 'SizeError',
  /** Empty, as a broken download is, or no picture where one is asked for. */
  UNUSABLE: 'UnusableFileError',
} as const;
