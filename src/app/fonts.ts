import { Cairo_300Light } from '@expo-google-fonts/cairo/300Light';
import { Cairo_400Regular } from '@expo-google-fonts/cairo/400Regular';
import { Cairo_500Medium } from '@expo-google-fonts/cairo/500Medium';
import { Cairo_600SemiBold } from '@expo-google-fonts/cairo/600SemiBold';
import { Cairo_700Bold } from '@expo-google-fonts/cairo/700Bold';
import { Inter_300Light } from '@expo-google-fonts/inter/300Light';
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { loadAsync } from 'expo-font';
import { isRTL } from '@sellvane/platform/mirror';
import { exceptionHandler } from '#/core/reporting';

const faces = isRTL
  ? {
      light: Cairo_300Light,
      regular: Cairo_400Regular,
      medium: Cairo_500Medium,
      semiBold: Cairo_600SemiBold,
      bold: Cairo_700Bold,
    }
  : {
      light: Inter_300Light,
      regular: Inter_400Regular,
      medium: Inter_500Medium,
      semiBold: Inter_600SemiBold,
      bold: Inter_700Bold,
    };

/**
 * Every family name that the screens use. The direction of the run decides the face behind it, whatever the name says.
 * They load while the rest of the app's code is still being read.
 */
export const fontsLoading = loadAsync({
  InterLight: faces.light,
  InterRegular: faces.regular,
  InterMedium: faces.medium,
  InterSemiBold: faces.semiBold,
  InterBold: faces.bold,
  'Inter-Regular': faces.regular,
  'Inter-SemiBold': faces.semiBold,
  'Inter-Bold': faces.bold,
  'Cairo-Regular': faces.regular,
  'Cairo-SemiBold': faces.semiBold,
  'Cairo-Bold': faces.bold,
  Meddon: require('../../assets/fonts/Meddon-Regular.ttf'),
  MaterialCommunityIcons: require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialCommunityIcons.ttf'),
  material: require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialIcons.ttf'),
}).catch(exceptionHandler);
