/*
 * Draws radio groups, single radios and the label, dot and icon inside them. The group keeps no
 * choice of its own: it hands its value, handler and disabled flag down through a context, and a
 * radio compares its own value with the group's. A press goes back up through the group's
 * onChange, so another radio shows as checked once the caller passes in the new value.
 */
import { createContext, type ReactNode, use } from 'react';
import { Text as PlainText, View as PlainView } from 'react-native';
import { checkedMark } from './checkedMark';
import { useFormControl } from './FormControl';
import { CircleIcon } from './glyph';
import * as records from './records';
import { noOutline } from './records/shared';
import { type Styled, styled } from './styled';
import { styledPressable, type StyledPressableProps } from './styledPressable';

interface Group {
  value?: string;
  onChange?: (value: string) => void;
  isDisabled?: boolean;
}

/**
 * With this empty default a radio outside a group is unchecked unless isChecked says otherwise.
 */
const GroupContext = createContext<Group>({});

const Column = styled(PlainView, [records.RadioGroup]);
const Row = styledPressable([noOutline, records.Radio], { isWhole: true }, { role: 'radio' });

export function RadioGroup({
  value,
  onChange,
  isDisabled,
  children,
  ...props
}: Omit<Styled<typeof PlainView>, 'value' | 'onChange'> & Group & { children?: ReactNode }) {
  return (
    <GroupContext value={{ value, onChange, isDisabled }}>
      <Column role="radiogroup" {...props}>
        {children}
      </Column>
    </GroupContext>
  );
}

export interface RadioProps extends StyledPressableProps {
  value: string;
}

export function Radio({ value, onPress, ...props }: RadioProps) {
  const group = use(GroupContext);
  const control = useFormControl();
  // A given isChecked wins over the group, even when it is false.
  const isChecked = props.isChecked ?? group.value === value;
  // The first of radio, group and form control that gives a disabled flag decides, so an explicit
  // false on a radio outweighs a disabled group.
  return (
    <Row
      aria-checked={isChecked}
      isInvalid={control.isInvalid}
      hitSlop={8}
      {...props}
      isChecked={isChecked}
      isDisabled={props.isDisabled ?? group.isDisabled ?? control.isDisabled}
      onPress={event => {
        group.onChange?.(value);
        onPress?.(event);
      }}
    />
  );
}

export const RadioIndicator = styled(PlainView, [records.RadioIndicator], { part: '_indicator' });
export const RadioLabel = styled(PlainText, [records.Text, records.RadioLabel], { part: '_text' });
export const RadioIcon = checkedMark(records.RadioIcon, CircleIcon);
