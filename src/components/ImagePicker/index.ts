export { getFileExtension } from './getFileExtension';
export { ImagePicker } from './ImagePicker';
export {
  FilePickerErrors,
  isFileSizeAllowed,
  MAX_UPLOAD_FILE_SIZE_MB,
  openCamera,
  openDocumentPicker,
  openImageLibrary,
  type PickResult,
} from './pickers';
