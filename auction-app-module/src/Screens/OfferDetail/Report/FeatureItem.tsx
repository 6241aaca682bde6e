import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IC_MINUS, IC_PLUS } from '../../../Assets/Images';
import type { Checkpoint } from '../../../Records/InspectionReport';
import { Colors } from '../../../Theme/Colors';
import { FontFamily, MetricsSizes } from '../../../Theme/sizes';
import { CustomFontTextView } from '../../../Widgets/CustomFontTextView';
import { Icon } from '../../../Widgets/Icon';
import { IndividualItem } from './IndividualItem';

/** One inspected part of the car, which opens to its checkpoints. */
export function FeatureItem({ name, checkpoints }: { name: string; checkpoints: Checkpoint[] }) {
  const [isOpen, setOpen] = useState(false);
  const toggle = () => setOpen(!isOpen);
  return (
    <View style={styles.item}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        testID="report-section"
        style={styles.head}
        onPress={toggle}
      >
        <CustomFontTextView style={styles.name}>{name}</CustomFontTextView>
        <View style={styles.ring}>
          <Icon img={isOpen ? IC_MINUS : IC_PLUS} size={10} tintColor={Colors.black} />
        </View>
      </Pressable>
      {isOpen && (
        // No button for screen readers, which would read all rows as its name.
        <Pressable accessible={false} tabIndex={-1} style={styles.rows} onPress={toggle}>
          {checkpoints.map((checkpoint, place) => (
            <IndividualItem key={place} checkpoint={checkpoint} isShaded={place % 2 === 0} />
          ))}
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { borderBottomWidth: 1.5, borderColor: Colors.lightishGrey },
  head: { minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: MetricsSizes.regular },
  name: { flex: 1, fontFamily: FontFamily.semiBold },
  ring: {
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 13,
    borderStyle: 'dotted',
    borderColor: Colors.lightdarkGrey,
  },
  rows: { gap: MetricsSizes.small, paddingBottom: MetricsSizes.large },
});
