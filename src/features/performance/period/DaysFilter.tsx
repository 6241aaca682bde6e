import { useEffect, useEffectEvent } from 'react';
import { HStack } from '#/components/kit';
import { EVENTS, trackEvent } from '#/core/analytics';
import { daysOf, type Period } from '#/core/format';
import { pageOf } from '../performanceData';
import { DurationFilter } from './DurationFilter';
import { GenerateReport, type ReportType } from './GenerateReport';

interface DaysFilterProps {
  period: Period;
  /** Takes each period that the dealer confirms. */
  onPress: (period: Period) => void;
  listingId?: string | null;
  reportType: ReportType;
}

/** The row above figures: which period they are of, and the link that exports them. */
export function DaysFilter({ period, onPress, listingId = '', reportType }: DaysFilterProps) {
  const trackPeriod = useEffectEvent(() => {
    const { startDate, endDate } = daysOf(period);
    const days = `${startDate} - ${endDate}`;
    trackEvent('EVENT_NAME_CHANGE_DATE', {
      ...pageOf(listingId),
      page_section: days,
      name: EVENTS.EVENT_ATTRIBUTE_DATE,
      value: days,
    });
  });
  useEffect(() => trackPeriod(), []);

  return (
    <HStack mt="$3" alignItems="center" justifyContent="space-between" gap="$4">
      <DurationFilter period={period} onPress={onPress} />
      <GenerateReport filterDate={period} listingId={listingId} reportType={reportType} />
    </HStack>
  );
}
