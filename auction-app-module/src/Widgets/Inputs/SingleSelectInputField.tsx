import { type ReactNode, useState } from 'react';
import { type ImageSourcePropType, Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { SINGLE_SELECT_BOTTOM_SHEET } from '../../Constants/Constants';
import { capitalizeFirstChar } from '../../Helpers/texts';
import { CustomBottomSheet } from '../../Sheets/CustomBottomSheet';
import type { SheetOption } from '../../Sheets/SingleSelectBottomSheet';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { FieldError, FieldTitle } from './FieldTitle';
import { getDynamicViewForItems, MAX_CHIPS } from './InputTypeViewHelper';

interface SingleSelectInputFieldProps<Option> {
  title: string;
  imageResource?: ImageSourcePropType;
  options: readonly Option[] | undefined;
  /** Found among the options by its id. */
  selectedValue: Option | undefined;
  onItemPress: (option: Option, index: number) => void;
  /** In place of the chip, or of the sheet's row. */
  renderOptionItem?: (option: Option, index: number, isSelected: boolean) => ReactNode;
  /** A row that opens a sheet, however few the options are. */
  showBottomSheet?: boolean;
  /** The sheet's title, unless it is the field's. */
  headerLabel?: string;
  /** Chips show none. */
  error?: string;
  testID?: string;
}

/** One choice: among chips when the options are few, else in a sheet. It has no margins at its sides. */
export function SingleSelectInputField<Option extends SheetOption>({
  title,
  imageResource,
  options = [],
  selectedValue,
  onItemPress,
  renderOptionItem,
  showBottomSheet,
  headerLabel,
  error,
  testID,
}: SingleSelectInputFieldProps<Option>) {
  const [isOpen, setOpen] = useState(false);
  const selectedIndex = options.findIndex(({ id }) => id === selectedValue?.id);
  const draw = (option: Option, index: number, isSelected: boolean) =>
    renderOptionItem
      ? renderOptionItem(option, index, isSelected)
      : getDynamicViewForItems(options, option, isSelected, showBottomSheet);

  if (!showBottomSheet && options.length <= MAX_CHIPS) {
    return (
      <View testID={testID} style={styles.field}>
        <FieldTitle img={imageResource} tintColor={Colors.black} title={title} />
        <View role="radiogroup" aria-label={title} style={styles.chips}>
          {options.map((option, index) => (
            <Pressable
              key={option.id}
              role="radio"
              aria-checked={index === selectedIndex}
              testID={testID && `${testID}-${option.id}`}
              onPress={() => onItemPress(option, index)}
            >
              {draw(option, index, index === selectedIndex)}
            </Pressable>
          ))}
        </View>
      </View>
    );
  }

  const open = () => {
    Keyboard.dismiss();
    setOpen(true);
  };
  return (
    <>
      <Pressable role="button" testID={testID} style={styles.field} onPress={open}>
        <FieldTitle
          img={imageResource}
          title={title}
          value={capitalizeFirstChar(selectedValue?.name)}
          isDimmed={false}
          hasArrow
        />
        <FieldError text={error} isIndented={imageResource !== undefined} />
      </Pressable>
      <CustomBottomSheet
        type={SINGLE_SELECT_BOTTOM_SHEET}
        open={isOpen}
        onClose={() => setOpen(false)}
        headerLabel={headerLabel ?? title}
        options={options}
        selectedIndex={selectedIndex}
        renderOptionItem={draw}
        onItemPress={onItemPress}
      />
    </>
  );
}

const styles = StyleSheet.create({
  field: { paddingVertical: MetricsSizes.xxregular, borderBottomWidth: 1, borderColor: Colors.dividerColor },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: MetricsSizes.regular,
    paddingTop: MetricsSizes.regular,
  },
});
