/*
 * Draws a field that shows the labels of what is chosen and opens a sheet with the options. The
 * choice belongs to the caller: Select keeps just the open state, reports a pressed value through
 * onSelect and shows whatever comes back in selected. Whether selected is a list decides if a
 * press also closes the sheet.
 */
import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { isRTL } from '@sellvane/platform/mirror';
import { Overlay } from '@sellvane/platform/overlay/Overlay';
import { SLIDE_DURATION } from '@sellvane/platform/overlay/useSheetSlide';
import { useId, useState } from 'react';
import { Text as PlainText, View as PlainView } from 'react-native';
import { backdrop } from './backdrop';
import { choiceKeys } from './choiceKeys';
import { useFormControl } from './FormControl';
import { CheckIcon, ChevronDownIcon, iconPart } from './glyph';
import { chosenPart } from './Input';
import * as records from './records';
import { noOutline } from './records/shared';
import { Handle, slidingPart } from './slidingPart';
import { styled } from './styled';
import { styledPressable, type StyledPressableProps } from './styledPressable';

const Trigger = styledPressable([noOutline, records.SelectTrigger], { isWhole: true });
const Value = chosenPart(records.SelectInput);
const Chevron = iconPart(records.SelectIcon, { part: '_icon' });

const Frame = styled(PlainView, [records.SelectActionsheet]);
const Backdrop = styled(backdrop(records.SelectActionsheetBackdrop), [records.SelectActionsheetBackdrop]);
const Content = styled(slidingPart('70%'), [records.SelectActionsheetContent], { isWhole: true });
const Grip = styled(Handle, [records.SelectActionsheetIndicatorWrapper]);
const GripBar = styled(PlainView, [records.SelectActionsheetDragIndicator]);
const List = styled(ScrollView, [records.SelectActionsheetScrollView]);
const Item = styledPressable([records.SelectActionsheetItem], { isWhole: true });
const ItemText = styled(PlainText, [records.Text, records.SelectActionsheetItemText], { part: '_text' });
const ItemMark = iconPart(records.SelectActionsheetIcon, { part: '_icon' });

export interface SelectOption {
  value: string;
  label: string;
}

export interface SelectProps extends Omit<StyledPressableProps, 'children' | 'onPress'> {
  options: readonly SelectOption[];
  /** The chosen value; or several, and then the list stays open for the next choice. */
  selected?: string | readonly string[];
  /** The value that was pressed, chosen before or not. */
  onSelect: (value: string) => void;
  /** Shown in place of the labels of what is chosen. */
  text?: string;
  placeholder?: string;
}

/** Browsers only; the type of roles leaves it out. */
const listbox = { role: 'listbox' } as object;

const SEPARATOR = isRTL ? '، ' : ', ';

/** A field that opens a sheet of options. */
export function Select({ options, selected, onSelect, text, placeholder, ...trigger }: SelectProps) {
  const control = useFormControl();
  const listId = useId();
  const [isOpen, setOpen] = useState(false);
  // An array means several choices; a string or undefined means a single one. To start with
  // nothing chosen and still allow several, the caller passes an empty array.
  const isMultiple = typeof selected === 'object';
  // Without a choice this is [undefined], which matches no option and so gives no label.
  const chosen = isMultiple ? selected : [selected];
  // Labels follow the order of the options, not that of the choices: ['kia', 'audi'] reads "Audi,
  // Kia" when Audi is listed first. A chosen value that no option has is left out.
  const labels = options.filter(({ value }) => chosen.includes(value)).map(({ label }) => label);
  // An empty text still replaces the labels, as only null or undefined falls through to them.
  const shown = text ?? labels.join(SEPARATOR);
  const close = () => setOpen(false);

  // The caller's trigger props come after the form control's flags and can override them, but
  // onPress comes last, so a press opens the sheet. The label uses || because an empty string of
  // labels has to give way to the placeholder. The list's id is named as controlled just while the
  // sheet is open.
  return (
    <>
      <Trigger
        role="combobox"
        aria-expanded={isOpen}
        {...{ 'aria-controls': isOpen ? listId : undefined }}
        accessibilityLabel={shown || placeholder}
        isDisabled={control.isDisabled}
        isInvalid={control.isInvalid}
        isFocused={isOpen}
        {...trigger}
        onPress={() => setOpen(true)}
      >
        <Value value={shown} placeholder={placeholder} />
        <Chevron as={ChevronDownIcon} me="$3" />
      </Trigger>
      <Overlay isOpen={isOpen} label={placeholder} onClose={close} leaving={SLIDE_DURATION}>
        <Frame>
          <Backdrop />
          <Content {...choiceKeys}>
            <Grip>
              <GripBar />
            </Grip>
            <List {...listbox} nativeID={listId} aria-label={placeholder}>
              {options.map(({ value, label }) => (
                <Item
                  key={value}
                  role="option"
                  aria-selected={chosen.includes(value)}
                  onPress={() => {
                    // The caller hears of the value first, then a single choice closes the sheet.
                    // With several, adding or removing the value is up to the caller, who gets the
                    // same call for both.
                    onSelect(value);
                    if (!isMultiple) close();
                  }}
                >
                  <ItemText flex={1}>{label}</ItemText>
                  {chosen.includes(value) ? <ItemMark as={CheckIcon} /> : null}
                </Item>
              ))}
            </List>
          </Content>
        </Frame>
      </Overlay>
    </>
  );
}
