import { useEffect, useEffectEvent, useState } from 'react';
import { Bottomsheet } from '#/components/Bottomsheet';
import { Icon } from '#/components/Icon';
import { Button, ButtonText, HStack, Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { EVENTS, trackEvent } from '#/core/analytics';
import { translate } from '#/core/texts';
import { pageOf, type PerformanceInsight } from '../performanceData';
import { InsightIcon } from './InsightIcon';

interface InsightsInfoSheetProps {
  insight: PerformanceInsight;
  listingId: string | null;
}

/** The button that explains an insight, with its sheet. */
export function InsightsInfoSheet({ insight, listingId }: InsightsInfoSheetProps) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);

  const trackShown = useEffectEvent(() =>
    trackEvent('EVENT_NAME_LISTINGS_PERFORMANCE_RATIOS', {
      ...pageOf(listingId),
      page_section: EVENTS.PAGE_SECTION_LISTINGS_PERFORMANCE,
      name: EVENTS.EVENT_ATTRIBUTE_LISTINGS_PERFORMANCE_RATIO,
      value: insight.name,
    }),
  );
  useEffect(() => trackShown(), []);

  return (
    <>
      <PressableWithEffect
        testID="performance-overview-insights-info-btn"
        accessibilityLabel={insight.name}
        w="$11"
        h="$11"
        mx={-10}
        alignItems="center"
        justifyContent="center"
        borderRadius="$full"
        onPress={() => setOpen(true)}
      >
        <Icon name="info-outline" size="sm" />
      </PressableWithEffect>
      <Bottomsheet open={open} onClose={close} title={insight.name} isScrollView>
        <HStack alignItems="center" gap="$3" pt="$1" pb="$6">
          <InsightIcon slug={insight.slug} size="md" />
          <Text flex={1} fontSize={16} lineHeight={24} color="$grey1000">
            {insight.message}
          </Text>
        </HStack>
        <Button size="xl" testID="performance-overview-insights-got-btn" onPress={close}>
          <ButtonText fontFamily="$heading" variant="large">
            {translate('got_it')}
          </ButtonText>
        </Button>
      </Bottomsheet>
    </>
  );
}
