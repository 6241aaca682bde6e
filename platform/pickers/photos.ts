export { launchImageLibraryAsync as choosePhotos } from 'expo-image-picker';
