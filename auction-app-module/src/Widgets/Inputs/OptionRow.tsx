import { StyleSheet, View } from 'react-native';
import { CustomFontTextView } from '../CustomFontTextView';
import { CheckMark } from './CheckMark';

export function OptionRow({ name, isSelected }: { name?: string; isSelected: boolean }) {
  return (
    <View style={styles.row}>
      <CustomFontTextView style={styles.name}>{name}</CustomFontTextView>
      {isSelected && <CheckMark isOn />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 30, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, textTransform: 'capitalize' },
});
