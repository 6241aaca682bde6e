import type { ImagePickerOptions } from 'expo-image-picker';
import type { CameraLabels } from './camera';
import { FilePickerErrors } from './errors';
import { photograph } from './photograph';
import { choosePhotos } from './photos.web';

const openStream = async () =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment', width: { ideal: 1920 } } });

export async function takePicture(options: ImagePickerOptions, labels: CameraLabels) {
  try {
    const photo = await photograph(openStream, labels);
    if (!photo) return { canceled: true, assets: null };
    const { width, height, content } = photo;
    const uri = URL.createObjectURL(content);
    return {
      canceled: false,
      assets: [{ uri, fileName: 'photo.jpeg', mimeType: content.type, width, height }],
    };
  } catch (error) {
    if (error instanceof DOMException && error.name === 'NotAllowedError')
      throw new Error(FilePickerErrors.CAMERA, { cause: error });
    // There is no camera, or another program has it.
    return choosePhotos(options);
  }
}
