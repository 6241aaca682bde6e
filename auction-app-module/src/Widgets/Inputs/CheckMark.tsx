import { isAndroid } from '@sellvane/platform/device';
import { StyleSheet, View } from 'react-native';
import { IC_CHECK } from '../../Assets/Images';
import { Colors } from '../../Theme/Colors';
import { Icon } from '../Icon';

/** Android's own checkboxes keep some room around the square. */
const SIZE = isAndroid ? 30 : 20;

/** A square checkbox that only shows a state: the row around it takes the tap. */
export function CheckMark({ isOn }: { isOn: boolean }) {
  return (
    <View style={styles.area}>
      <View style={[styles.square, isOn && styles.on]}>
        {isOn && <Icon img={IC_CHECK} size={13} tintColor={Colors.white} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  square: {
    width: 20,
    height: 20,
    borderRadius: 4,
    borderWidth: 1.5,
    borderColor: Colors.lightGray,
    alignItems: 'center',
    justifyContent: 'center',
  },
  on: { borderColor: Colors.primary, backgroundColor: Colors.primary },
});
