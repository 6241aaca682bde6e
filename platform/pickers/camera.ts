import { type ImagePickerOptions, launchCameraAsync } from 'expo-image-picker';

export { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';

/** The buttons of the camera that a browser draws. Phones bring their own. */
export interface CameraLabels {
  takePhoto: string;
  cancel: string;
}

export const takePicture = (options: ImagePickerOptions, _labels: CameraLabels) => launchCameraAsync(options);
