/*
 * Draws the button that opens or collapses a list. It keeps no state: the length of the list it is
 * given decides its text, its arrow and which callback a press runs.
 */
import { Icon } from '#/components/Icon';
import { HStack, Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { translate } from '#/core/texts';

interface LoaderOrViewMoreProps {
  limitedData: readonly unknown[];
  /** How many entries a collapsed list shows. */
  viewLessLimit: number;
  viewAll: () => void;
  viewLess: () => void;
}

export function LoaderOrViewMore({ limitedData, viewLessLimit, viewAll, viewLess }: LoaderOrViewMoreProps) {
  // With a limit of 2, two rows read as collapsed and five as open. This holds only for lists
  // longer than the limit, so the caller must leave the button out for shorter ones.
  const isCollapsed = limitedData.length <= viewLessLimit;
  return (
    <PressableWithEffect
      mt="$2"
      p="$2"
      alignSelf="center"
      borderRadius="$sm"
      aria-expanded={!isCollapsed}
      onPress={isCollapsed ? viewAll : viewLess}
    >
      <HStack alignItems="center" gap="$1">
        <Text color="$blue600">
          {translate(isCollapsed ? 'listing_product_history.view_more' : 'listing_product_history.view_less')}
        </Text>
        <Icon name={isCollapsed ? 'keyboard-arrow-down' : 'keyboard-arrow-up'} size="lg" color="$blue600" />
      </HStack>
    </PressableWithEffect>
  );
}
