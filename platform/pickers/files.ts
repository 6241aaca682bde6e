export { getDocumentAsync as chooseFiles } from 'expo-document-picker';
