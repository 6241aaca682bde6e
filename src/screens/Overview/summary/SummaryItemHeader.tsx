import { Heading, HStack } from '#/components/kit';
import { TextLink } from '#/components/TextLink';
import { useFormatMessage } from '#/core/texts';

export function SummaryItemHeader({ onViewAll }: { onViewAll: () => void }) {
  const formatMessage = useFormatMessage();
  return (
    <HStack alignItems="center" justifyContent="space-between">
      <Heading flexShrink={1} fontSize={18} color="$grey1000">
        {formatMessage('listings_summary')}
      </Heading>
      <TextLink
        testID="listings-summary-view-all-btn"
        fontFamily="$heading"
        fontSize={12}
        color="$blue500"
        onPress={onViewAll}
      >
        {formatMessage('view_all')}
      </TextLink>
    </HStack>
  );
}
