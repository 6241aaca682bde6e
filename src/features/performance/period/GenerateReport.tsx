import { useState } from 'react';
import { TextLink } from '#/components/TextLink';
import { LEADERBOARD_EXPORT_API_URL, PERFORMANCE_EXPORT_API_URL } from '#/core/addresses';
import { trackEvent } from '#/core/analytics';
import { daysOf, type Period } from '#/core/format';
import { translate } from '#/core/texts';
import { EmailReportForm, ReportSheet, requestReport } from '#/features/reports';
import { pageOf } from '../performanceData';

export type ReportType = 'performance' | 'leaderboard';

interface GenerateReportProps {
  filterDate: Period;
  listingId: string | null;
  reportType: ReportType;
}

/** The link that has the figures on the screen sent by e-mail. */
export function GenerateReport({ filterDate, listingId, reportType }: GenerateReportProps) {
  const [open, setOpen] = useState(false);
  const page = pageOf(listingId ?? '');

  const openForm = () => {
    setOpen(true);
    trackEvent('EVENT_NAME_EXPORT_DATA', page);
  };

  const send = (email: string) => {
    trackEvent('EVENT_NAME_SEND_REPORT', page);
    const { startDate, endDate } = daysOf(filterDate);
    const path =
      reportType === 'leaderboard' ? LEADERBOARD_EXPORT_API_URL : PERFORMANCE_EXPORT_API_URL(listingId);
    return requestReport(path, { email, start_date: startDate, end_date: endDate });
  };

  return (
    <>
      <TextLink
        testID="performance-overview-export-btn"
        ps="$2"
        fontFamily="$heading"
        variant="caption"
        color="$blue500"
        onPress={openForm}
      >
        {translate('export')}
      </TextLink>
      <ReportSheet open={open} setOpen={setOpen}>
        {form => <EmailReportForm {...form} testID="performance-overview-export" send={send} />}
      </ReportSheet>
    </>
  );
}
