import { Cairo_300Light } from '@expo-google-fonts/cairo/300Light';
import { Cairo_400Regular } from '@expo-google-fonts/cairo/400Regular';
import { Cairo_500Medium } from '@expo-google-fonts/cairo/500Medium';
import { Cairo_600SemiBold } from '@expo-google-fonts/cairo/600SemiBold';
import { Cairo_700Bold } from '@expo-google-fonts/cairo/700Bold';
import { isRTL } from '@sellvane/platform/mirror';
import { loadAsync } from 'expo-font';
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
      light: require('../../assets/fonts/Inter_300Light.ttf'),
      regular: require('../../assets/fonts/Inter_400Regular.ttf'),
      medium: require('../../assets/fonts/Inter_500Medium.ttf'),
      semiBold: require('../../assets/fonts/Inter_600SemiBold.ttf'),
      bold: require('../../assets/fonts/Inter_700Bold.ttf'),
    };

/**
 * Every family name that the screens use. The direction of the run decides the face behind it, whatever the name says.
 * They load while the rest of the app's code is still being read. `npm run fonts` cuts Inter and the icons to size.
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
  MaterialCommunityIcons: require('../../assets/fonts/MaterialCommunityIcons.ttf'),
  material: require('../../assets/fonts/MaterialIcons.ttf'),
}).catch(exceptionHandler);
