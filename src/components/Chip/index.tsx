import { chosenState } from '@sellvane/platform/chosenState';
import type { ReactElement } from 'react';
import { HStack, Text } from '#/components/kit';
import { PressableWithEffect, type PressableWithEffectProps } from '#/components/PressableWithEffect';

interface ChipProps extends Omit<PressableWithEffectProps, 'isDisabled'> {
  text: string;
  /** Drawn before the text. */
  icon?: ReactElement;
  isActive?: boolean;
  /** Only dims it: its owner decides what a press does. */
  isDisabled?: boolean;
}

/** The pill of quick filters and period choices. Without `onPress` it is a picture of one. */
export function Chip({ text, icon, isActive, isDisabled = false, onPress, ...pressable }: ChipProps) {
  const content = (
    <HStack
      px="$3"
      minH="$8"
      gap="$1"
      borderRadius="$full"
      borderWidth="$1"
      borderColor={isActive ? '$blue200' : '$grey100'}
      alignItems="center"
      justifyContent="center"
      opacity={isDisabled ? 0.4 : 1}
    >
      {icon}
      <Text
        variant="caption"
        fontFamily="$heading"
        textAlign="center"
        color={isActive ? '$blue700' : '$grey800'}
      >
        {text}
      </Text>
    </HStack>
  );
  if (!onPress) return content;
  return (
    <PressableWithEffect
      borderRadius={20}
      my="$2"
      mr="$3"
      hitSlop={{ top: 6, bottom: 6, left: 4, right: 4 }}
      {...chosenState(isActive)}
      onPress={onPress}
      {...pressable}
      bg={isActive ? '$blue100' : '$singletons50'}
    >
      {content}
    </PressableWithEffect>
  );
}
