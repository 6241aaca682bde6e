/*
 * Draws a card that opens PictureSourceSheet when it is pressed, and closes it again when the
 * sheet calls onClose. Whether the sheet is open is kept here, in isAsking: a parent can follow it
 * through onAsking but cannot set it. What is picked goes straight from the sheet to the parent's
 * onPicked, so no file is kept here.
 */
import { type ComponentProps, useState } from 'react';
import { type ImageSourcePropType, Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { PictureSourceSheet } from '../../Uploads/PictureSourceSheet';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { IconDisc } from '../../Widgets/Inputs/FieldTitle';
import { shared } from './styles';

/**
 * Taken from the sheet's own props, so that a change of their types there reaches those who use
 * the picker.
 */
type Picking = Pick<ComponentProps<typeof PictureSourceSheet>, 'sources' | 'multiple' | 'onPicked'>;

interface AttachmentPickerProps extends Picking {
  icon: ImageSourcePropType;
  title: string;
  note: string;
  testID: string;
  /** Told when the picker is opened, and when it has ended. */
  onAsking?: (isAsking: boolean) => void;
}

/** The dashed box that asks for a picture. */
export function AttachmentPicker({ icon, title, note, testID, onAsking, ...picking }: AttachmentPickerProps) {
  const [isAsking, setAsking] = useState(false);
  // The local state and the parent's are changed together, so that they cannot drift apart.
  // Nothing is told on mount: a parent starts from false by itself.
  const turn = (isOn: boolean) => {
    setAsking(isOn);
    onAsking?.(isOn);
  };
  const ask = () => {
    Keyboard.dismiss();
    turn(true);
  };
  return (
    <View style={styles.place}>
      <Pressable
        role="button"
        testID={testID}
        style={[shared.card, shared.dashed, shared.attachment, styles.box]}
        onPress={ask}
      >
        <IconDisc img={icon} diameter={48} size={26} tintColor={Colors.primary} />
        <CustomFontTextView style={[shared.strong, styles.centred]}>{title}</CustomFontTextView>
        <CustomFontTextView style={[shared.note, styles.centred]}>{note}</CustomFontTextView>
      </Pressable>
      <PictureSourceSheet open={isAsking} onClose={() => turn(false)} {...picking} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1 },
  box: { gap: MetricsSizes.small },
  centred: { textAlign: 'center' },
});
