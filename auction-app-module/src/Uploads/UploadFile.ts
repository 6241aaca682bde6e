import type { PickedFile } from '@sellvane/platform/pickers';

/** A picked file on its way to the storage. A change of its state makes a new record. */
export interface UploadFile extends PickedFile {
  /** Tells the picks apart: names repeat, and the attachment id comes late. */
  key: string;
  isUploading: boolean;
  uploaded: boolean;
  error: boolean;
  /** The attachment id, once it is stored. */
  serverId?: number;
}

export const asStored = (file: UploadFile, serverId: number): UploadFile => ({
  ...file,
  isUploading: false,
  uploaded: true,
  error: false,
  serverId,
});

export const asFailed = (file: UploadFile): UploadFile => ({
  ...file,
  isUploading: false,
  uploaded: false,
  error: true,
});
