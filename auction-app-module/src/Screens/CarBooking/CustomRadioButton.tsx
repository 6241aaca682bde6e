/*
 * Draws a ring, with a dot in it while selected is true, and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';

/** Only the mark: the card around it takes the tap. */
export function CustomRadioButton({ selected }: { selected: boolean }) {
  return <View style={styles.ring}>{selected && <View style={styles.dot} />}</View>;
}

/**
 * Inside its borders the ring is 16 wide, so the dot of 10 has 3 free on each side.
 */
const styles = StyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: Colors.black,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.black },
});
