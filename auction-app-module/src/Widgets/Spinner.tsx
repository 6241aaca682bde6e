import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { Colors } from '../Theme/Colors';
import { translate } from '../Translations/translate';

/** Has a name for screen readers. */
export function Spinner({ color = Colors.primary, ...spinner }: ActivityIndicatorProps) {
  return <ActivityIndicator accessibilityLabel={translate('Controls.loading')} color={color} {...spinner} />;
}
