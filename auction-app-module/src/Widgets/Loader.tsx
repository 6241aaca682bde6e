import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../Theme/Colors';
import { FontSize, MetricsSizes } from '../Theme/sizes';
import { CustomFontTextView } from './CustomFontTextView';
import { Spinner } from './Spinner';

interface LoaderProps {
  loading?: boolean;
  message?: string;
  color?: string;
  vertical?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Loader({ loading, message, color, vertical, style }: LoaderProps) {
  return (
    <View style={[styles.box, { flexDirection: vertical ? 'column' : 'row' }, style]}>
      {loading && message ? (
        <CustomFontTextView style={{ fontSize: FontSize.small, color: color ?? Colors.titleColor }}>
          {message}
        </CustomFontTextView>
      ) : null}
      {loading ? <Spinner testID="auction-loader" color={color} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    margin: MetricsSizes.large,
    gap: MetricsSizes.medium,
  },
});
