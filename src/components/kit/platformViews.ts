import {
  ImageBackground as PlainImageBackground,
  KeyboardAvoidingView as PlainKeyboardAvoidingView,
} from 'react-native';
import { SafeAreaView as PlainSafeAreaView } from 'react-native-safe-area-context';
import * as records from './records';
import { styled } from './styled';

/** @public */
export const ImageBackground = styled(PlainImageBackground, [records.ImageBackground]);
/** @public */
export const KeyboardAvoidingView = styled(PlainKeyboardAvoidingView, [records.KeyboardAvoidingView]);
/** @public */
export const SafeAreaView = styled(PlainSafeAreaView, [records.SafeAreaView]);

// These draw nothing of their own that a style could reach.
/** @public */
export { InputAccessoryView, StatusBar } from 'react-native';
export { RefreshControl } from '@sellvane/platform/lists/RefreshControl';
