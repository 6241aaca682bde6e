import { type ReactNode, useState } from 'react';
import { Keyboard } from 'react-native';
import { VStack } from '#/components/kit';
import { PressableWithEffect, type PressableWithEffectProps } from '#/components/PressableWithEffect';
import { OptionsPicker } from './OptionsPicker';
import type { OptionsPickerProps } from './OptionsSheet';

export interface OptionsProps<Details extends object = object> extends Omit<
  OptionsPickerProps,
  'open' | 'onClose'
> {
  /** Draws the trigger, given the press that opens the picker and everything in `handlerProps`. */
  handler: (props: Details & { handlerPress: () => void }) => ReactNode;
  /** Properties of the trigger's pressable, and whatever else `handler` wants to know. */
  handlerProps?: Details & PressableWithEffectProps;
  pressedBgColor?: PressableWithEffectProps['pressedBgColor'];
}

/** A trigger that opens a list to pick from. */
export function Options<Details extends object = object>({
  handler,
  handlerProps,
  pressedBgColor = 'transparent',
  ...picker
}: OptionsProps<Details>) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  const toggle = () => {
    Keyboard.dismiss();
    setOpen(!open);
  };
  return (
    <VStack flex={1}>
      <PressableWithEffect
        pressedBgColor={pressedBgColor}
        borderRadius="$xs"
        onPress={toggle}
        aria-expanded={open}
        {...handlerProps}
      >
        {handler({ ...(handlerProps as Details), handlerPress: toggle })}
      </PressableWithEffect>
      <OptionsPicker {...picker} open={open} onClose={close} />
    </VStack>
  );
}
