import { createContext, type ReactNode, use, useState } from 'react';
import { Text as PlainText, View as PlainView } from 'react-native';
import { checkedMark } from './checkedMark';
import { useFormControl } from './FormControl';
import { CheckIcon } from './glyph';
import * as records from './records';
import { noOutline } from './records/shared';
import { type Styled, styled } from './styled';
import { styledPressable, type StyledPressableProps } from './styledPressable';

interface Group {
  value: readonly string[];
  onChange?: (value: string[]) => void;
  isDisabled?: boolean;
}

const GroupContext = createContext<Group | null>(null);

const Row = styledPressable([noOutline, records.Checkbox], { isWhole: true }, { role: 'checkbox' });
const Column = styled(PlainView, [records.CheckboxGroup]);

export interface CheckboxProps extends Omit<StyledPressableProps, 'onPress'> {
  /** Its name within a group. */
  value?: string;
  defaultIsChecked?: boolean;
  onChange?: (isChecked: boolean) => void;
}

export function Checkbox({ value = '', defaultIsChecked = false, onChange, ...props }: CheckboxProps) {
  const group = use(GroupContext);
  const control = useFormControl();
  const [ownState, setOwnState] = useState(defaultIsChecked);
  const isChecked = group ? group.value.includes(value) : (props.isChecked ?? ownState);
  const isDisabled = props.isDisabled ?? group?.isDisabled ?? control.isDisabled;

  const toggle = () => {
    setOwnState(!isChecked);
    onChange?.(!isChecked);
    group?.onChange?.(isChecked ? group.value.filter(each => each !== value) : [...group.value, value]);
  };

  return (
    <Row
      aria-checked={isChecked}
      isInvalid={control.isInvalid}
      hitSlop={8}
      {...props}
      isChecked={isChecked}
      isDisabled={isDisabled}
      onPress={toggle}
    />
  );
}

/** @public */
export function CheckboxGroup({
  value,
  onChange,
  isDisabled,
  children,
  ...props
}: Omit<Styled<typeof PlainView>, 'value' | 'onChange'> & Group & { children?: ReactNode }) {
  return (
    <GroupContext value={{ value, onChange, isDisabled }}>
      <Column {...props}>{children}</Column>
    </GroupContext>
  );
}

export const CheckboxIndicator = styled(PlainView, [records.CheckboxIndicator], { part: '_indicator' });
export const CheckboxLabel = styled(PlainText, [records.Text, records.CheckboxLabel], { part: '_text' });
export const CheckboxIcon = checkedMark(records.CheckboxIcon, CheckIcon);
