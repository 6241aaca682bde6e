import { directed } from '@sellvane/platform/mirror/directed';
import { Icon } from '#/components/Icon';
import { Box, Heading, HStack, Text, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { TextLink } from '#/components/TextLink';
import { translate } from '#/core/texts';
import { getSummaryItemColor, type ListingSummaryItem } from './listingsSummary';

interface SummaryItemsViewProps {
  summaryItems: ListingSummaryItem[];
  onSummaryItemPress: (slug: string) => void;
}

/** One line a rating. A line without listings is greyed, and leads nowhere. */
export function SummaryItemsView({ summaryItems, onSummaryItemPress }: SummaryItemsViewProps) {
  return (
    <VStack $md-flex={1}>
      {summaryItems.map(({ slug, name, count, percentage }, index) => {
        const faded = count > 0 ? undefined : '$textLight100';
        return (
          <PressableWithEffect
            key={slug}
            testID="listings-summary-item"
            isDisabled={count <= 0}
            pressedBgColor="$grey50"
            flexDirection="row"
            alignItems="center"
            gap="$2"
            minH="$11"
            borderTopWidth={index ? 0.5 : 0}
            borderColor="$borderLight100"
            onPress={() => onSummaryItemPress(slug)}
          >
            <Box w={16} h={16} me="$1" borderRadius="$xs" bg={getSummaryItemColor(slug)} />
            <Text flexShrink={1} numberOfLines={2} color={faded ?? '$grey1000'}>
              {name}
            </Text>
            <Text variant="caption" color={faded ?? '$textLight600'}>{`(${percentage}%)`}</Text>
            <Box flexGrow={1} />
            <Text
              minWidth={18}
              flexShrink={0}
              textAlign="right"
              fontFamily="$heading"
              variant="caption"
              color={faded ?? '$textDark900'}
            >
              {count}
            </Text>
            <Icon
              name={directed('arrow-forward-ios', 'arrow-back-ios')}
              size={3}
              color={faded ?? '$textDark400'}
            />
          </PressableWithEffect>
        );
      })}
    </VStack>
  );
}

/** The bar of the shares. The lines beside it say the same in words. */
export function ListingSummaryPercentileView({ summaryItems }: { summaryItems: ListingSummaryItem[] }) {
  return (
    <HStack aria-hidden h="$4" my="$4" $md-flex={1} borderRadius="$sm" overflow="hidden" bg="$grey50">
      {summaryItems.map(({ slug, percentage }) => (
        <Box key={slug} w={`${percentage}%`} bg={getSummaryItemColor(slug)} />
      ))}
    </HStack>
  );
}

export function SummaryItemHeader({ onViewAll }: { onViewAll: () => void }) {
  return (
    <HStack alignItems="center" justifyContent="space-between">
      <Heading flexShrink={1} variant="title" color="$grey1000">
        {translate('listings_summary')}
      </Heading>
      <TextLink
        testID="listings-summary-view-all-btn"
        fontFamily="$heading"
        variant="caption"
        color="$blue500"
        onPress={onViewAll}
      >
        {translate('view_all')}
      </TextLink>
    </HStack>
  );
}
