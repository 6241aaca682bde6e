import {
  getCameraPermissionsAsync,
  type ImagePickerOptions,
  launchCameraAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { FilePickerErrors } from './errors';
import { permit } from './permit';

export { requestCameraPermissionsAsync };

/** The buttons of the camera that a browser draws. Phones bring their own. */
export interface CameraLabels {
  takePhoto: string;
  cancel: string;
}

export async function takePicture(options: ImagePickerOptions, _labels: CameraLabels) {
  await permit(getCameraPermissionsAsync, requestCameraPermissionsAsync, FilePickerErrors.CAMERA);
  return launchCameraAsync(options);
}
