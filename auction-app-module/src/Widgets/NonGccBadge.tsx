import { directed } from '@sellvane/platform/mirror/directed';
import { StyleSheet, View } from 'react-native';
import { IC_NON_GCC, IC_NON_GCC_ARABIC } from '../Assets/Images';
import { Icon } from './Icon';

/** A ribbon over the corner of a car's picture, unless the car is known to be built for the Gulf. */
export function NonGccBadge({ assembly }: { assembly: string | undefined }) {
  if (assembly === 'GCC Specs') return null;
  return (
    <View testID="non-gcc-badge" style={styles.corner}>
      <Icon img={directed(IC_NON_GCC, IC_NON_GCC_ARABIC)} size={60} />
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, left: 0 },
});
