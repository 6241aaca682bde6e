import { isRTL } from '@sellvane/platform/mirror';
import { loadAsync } from 'expo-font';
import { exceptionHandler } from '#/core/reporting';
import { cairo } from './cairo';

const faces = isRTL
  ? cairo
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
