import type { ReactNode } from 'react';
import { PressableWithEffect } from '#/components/PressableWithEffect';

interface DateTimeCardProps {
  isSelected: boolean;
  onPress: () => void;
  testID: string;
  children: ReactNode;
}

/** A day or a slot to choose. */
export function DateTimeCard({ isSelected, ...card }: DateTimeCardProps) {
  return (
    <PressableWithEffect
      role="radio"
      aria-checked={isSelected}
      minW={109}
      p="$3"
      alignItems="center"
      borderWidth="$1"
      borderRadius="$md"
      borderColor={isSelected ? '$grey500' : '$grey100'}
      bg={isSelected ? '$grey50' : '$singletons50'}
      {...card}
    />
  );
}
