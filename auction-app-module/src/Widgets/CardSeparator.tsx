import { View } from 'react-native';

/** The background of a list shows through between its cards. */
export const CardSeparator = () => <View style={{ height: 3 }} />;
