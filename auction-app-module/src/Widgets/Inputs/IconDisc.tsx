import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { Icon, type IconProps } from '../Icon';

/** The picture before a field's title, on a grey disc. Nothing without a picture. */
export function IconDisc({ diameter = 30, ...icon }: IconProps & { diameter?: number }) {
  if (icon.img === undefined) return null;
  return (
    <View style={[styles.disc, { width: diameter, height: diameter, borderRadius: diameter / 2 }]}>
      <Icon {...icon} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lightishGrey },
});
