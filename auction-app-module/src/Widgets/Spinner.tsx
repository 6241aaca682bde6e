import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { Colors } from '../Theme/Colors';
import { useTexts } from '../Translations/useTexts';

/** Has a name for screen readers. */
export function Spinner({ color = Colors.primary, ...spinner }: ActivityIndicatorProps) {
  const t = useTexts();
  return <ActivityIndicator accessibilityLabel={t('Controls.loading')} color={color} {...spinner} />;
}
