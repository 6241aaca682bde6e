import { directed } from '@sellvane/platform/mirror/directed';
import type { ReactElement, ReactNode } from 'react';
import { Icon } from '#/components/Icon';
import { LeftArrowIcon } from '#/components/icons/LeftArrowIcon';
import { RightArrowIcon } from '#/components/icons/RightArrowIcon';
import { HStack, Spinner, Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { type TextKey, translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';

interface PageEntryProps {
  title: TextKey;
  onPress: () => void;
  testID: string;
  /** Picture and button are drawn at the large layout only. */
  picture: ReactElement;
  /** Without a text of its own it shows the value. */
  button?: { text?: TextKey; testID?: string };
  /** What is set at present. */
  value?: ReactNode;
  /** The value is not known yet. */
  isLoading?: boolean;
}

const Arrow = directed(RightArrowIcon, LeftArrowIcon);

/** Leads from the Account tab to a page: a row on phones, at the large layout a tile that shares its row with its like. */
export function PageEntry({ title, onPress, testID, picture, button, value, isLoading }: PageEntryProps) {
  const isLarge = useIsLargeLayout();
  const shown = button?.text ? translate(button.text) : value;
  const spinner = isLoading ? <Spinner size="small" /> : null;
  const label = (
    <Text flex={1} variant="large" color="$grey800" textAlign="left">
      {translate(title)}
    </Text>
  );

  if (!isLarge) {
    return (
      <PressableWithEffect testID={testID} mx={-8} px="$2" borderRadius="$sm" onPress={onPress}>
        <HStack minH="$12" alignItems="center" gap="$3">
          {label}
          {spinner ?? (value ? <Text color="$grey500">{value}</Text> : null)}
          <Icon name={directed('arrow-forward-ios', 'arrow-back-ios')} />
        </HStack>
      </PressableWithEffect>
    );
  }
  return (
    <PressableWithEffect
      testID={testID}
      flex={1}
      borderWidth="$1"
      borderColor="$grey100"
      borderRadius="$md"
      pressedBgColor="$grey50"
      onPress={onPress}
    >
      <HStack minH={66} px="$4" alignItems="center" gap="$3">
        {picture}
        {label}
        {/* Only the look of a button: the whole tile is one, and browsers allow none within another. */}
        <HStack
          testID={button?.testID}
          minH="$8"
          px="$3"
          gap="$2"
          alignItems="center"
          borderWidth="$1"
          borderColor="$primary600"
          borderRadius="$sm"
        >
          {spinner ??
            (shown ? (
              <Text fontFamily="$heading" variant="caption" color="$primary600">
                {shown}
              </Text>
            ) : null)}
          <Arrow />
        </HStack>
      </HStack>
    </PressableWithEffect>
  );
}
