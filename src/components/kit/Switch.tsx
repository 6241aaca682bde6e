/*
 * Draws the platform's switch with a styled look, adding a hover state and the flags of a
 * surrounding form control. It does not remember whether it is on: the caller has to pass the new
 * value back.
 */
import { useState } from 'react';
import { Switch as PlatformSwitch, type SwitchProps as PlatformSwitchProps } from 'react-native';
import { useFormControl } from './FormControl';
import * as records from './records';
import { type Styled, styled } from './styled';

const Track = styled(PlatformSwitch, [records.Switch]);

export interface SwitchProps extends Omit<Styled<typeof PlatformSwitch>, 'onChange'> {
  onToggle?: PlatformSwitchProps['onValueChange'];
}

/**
 * onToggle is used just when onValueChange is missing; the two are not both called.
 */
export function Switch({ value, onToggle, onValueChange = onToggle, ...props }: SwitchProps) {
  const control = useFormControl();
  const [isHovered, setHovered] = useState(false);
  const isOn = value ?? props.isChecked ?? false;
  const isDisabled = props.isDisabled ?? props.disabled ?? control.isDisabled;
  return (
    <Track
      {...{ onPointerEnter: () => setHovered(true), onPointerLeave: () => setHovered(false) }}
      isHovered={isHovered}
      {...props}
      isChecked={isOn}
      isDisabled={isDisabled}
      disabled={isDisabled}
      value={isOn}
      onValueChange={onValueChange}
    />
  );
}
