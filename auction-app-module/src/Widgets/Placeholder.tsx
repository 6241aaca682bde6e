import { type DimensionValue, View } from 'react-native';
import { Colors } from '../Theme/Colors';

interface PlaceholderProps {
  width: DimensionValue;
  height: number;
  radius?: number;
}

/** A pale block where something is still loading. */
export function Placeholder({ width, height, radius = 4 }: PlaceholderProps) {
  return (
    <View
      style={{
        width,
        maxWidth: '100%',
        height,
        borderRadius: radius,
        backgroundColor: Colors.lightOrangeColor,
      }}
    />
  );
}
