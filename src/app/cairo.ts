import { Cairo_300Light } from '@expo-google-fonts/cairo/300Light';
import { Cairo_400Regular } from '@expo-google-fonts/cairo/400Regular';
import { Cairo_500Medium } from '@expo-google-fonts/cairo/500Medium';
import { Cairo_600SemiBold } from '@expo-google-fonts/cairo/600SemiBold';
import { Cairo_700Bold } from '@expo-google-fonts/cairo/700Bold';

export const cairo = {
  light: Cairo_300Light,
  regular: Cairo_400Regular,
  medium: Cairo_500Medium,
  semiBold: Cairo_600SemiBold,
  bold: Cairo_700Bold,
};
