import type { ImagePickerOptions } from 'expo-image-picker';
import type { CameraLabels } from './camera';
import { photograph } from './photograph';
import { choosePhotos } from './photos.web';

const openStream = () =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment', width: { ideal: 1920 } } });

const close = (stream: MediaStream) => stream.getTracks().forEach(track => track.stop());

/** A browser says whether the camera may be used only once it is opened, so it always has to be asked. */
export const getCameraPermissionsAsync = async () => ({ granted: false });

export async function requestCameraPermissionsAsync() {
  try {
    close(await openStream());
    return { granted: true };
  } catch (error) {
    // A device without a camera has refused nothing: `takePicture` lets the user choose a file there.
    return { granted: !(error instanceof DOMException && error.name === 'NotAllowedError') };
  }
}

export async function takePicture(options: ImagePickerOptions, labels: CameraLabels) {
  const stream = await openStream().catch(() => undefined);
  if (!stream) return choosePhotos(options);
  const photo = await photograph(stream, labels).finally(() => close(stream));
  if (!photo) return { canceled: true, assets: null };
  const { width, height, content } = photo;
  return {
    canceled: false,
    assets: [
      { uri: URL.createObjectURL(content), fileName: 'photo.jpeg', mimeType: content.type, width, height },
    ],
  };
}
