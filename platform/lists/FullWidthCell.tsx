import { View, type ViewProps } from 'react-native';

/** For a list in a dialog: it measures its width while the dialog is still growing, and would keep its rows that narrow. */
export const FullWidthCell = ({ style, ...cell }: ViewProps) => (
  <View {...cell} style={[style, { width: '100%' }]} />
);
