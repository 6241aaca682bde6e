import type { PickedFile } from '@sellvane/platform/pickers';
import { getFileExtension } from '@sellvane/platform/pickers/getFileExtension';
import { putFile } from '@sellvane/platform/pickers/pickedFiles';
import { type Read, record, text, wholeNumber } from '@sellvane/platform/readers';
import { unlessLate } from '@sellvane/platform/requests/lateAnswers';
import { at, callBackOffice } from '../Api/callBackOffice';
import { GET } from '../Client/performRequest';
import { COMPRESSION_FACTOR, IMAGE_MAX_DIMENSIONS } from '../Constants/Constants';
import { getCurrentSession } from '../Session/currentSession';

const readTarget = record({ id: wholeNumber, url: text }, 'id', 'url');

/** Where a file is to be sent, and the attachment id under which it is known afterwards. */
export const getS3PresignedUrl = (attachmentType: string, key: string, fileName: string, labelId?: number) =>
  callBackOffice(
    GET,
    at`api/${attachmentType}/presigned_url?key=${key}&file_name=${fileName}` +
      (labelId ? `&label_id=${labelId}` : ''),
    readTarget,
  );

/** The storage is not the back office: the signature in the address is all that it gets to see. */
export async function uploadImageOnS3(file: PickedFile, { url }: Read<typeof readTarget>) {
  // iPhones report these as JPEG.
  const isHeic = getFileExtension(file.name).toLowerCase() === 'heic';
  const type = isHeic ? 'image/heic' : (file.type ?? 'application/octet-stream');
  const status = await unlessLate(() => putFile(url, file.uri, type), getCurrentSession);
  if (status !== 200) throw new Error('Uploading failed to s3bucket');
}

/** A smaller JPEG copy in the cache, which the system clears. Nothing when none is needed or none can be made. */
export const resize = (picture: PickedFile) => makeSmallCopy(picture).catch(() => undefined);

async function makeSmallCopy({ uri, name }: PickedFile): Promise<PickedFile | undefined> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const picture = ImageManipulator.manipulate(uri);
  // Measured once it stands upright: pickers tell the sides of a turned photo the wrong way round.
  const { width, height } = await picture.renderAsync();
  if (Math.max(width, height) <= IMAGE_MAX_DIMENSIONS) return undefined;
  const small = await picture
    .resize({ [width >= height ? 'width' : 'height']: IMAGE_MAX_DIMENSIONS })
    .renderAsync();
  const copy = await small.saveAsync({ format: SaveFormat.JPEG, compress: COMPRESSION_FACTOR / 100 });
  return { uri: copy.uri, name: name.replace(/(\.\w+)?$/, '.jpg'), type: 'image/jpeg' };
}
