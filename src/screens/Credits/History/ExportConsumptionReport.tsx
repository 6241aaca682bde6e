import { CREDIT_CONSUMPTION_EXPORT_URL } from '#/core/addresses';
import { EVENTS, trackAccountEvent } from '#/core/analytics';
import { ExceptionContexts } from '#/core/reporting';
import { EmailReportForm, ReportSheet, requestReport } from '#/features/reports';

function send(email: string) {
  trackAccountEvent(
    EVENTS.EVENT_NAME_CREDITS_CONSUMPTION_EXPORT,
    ExceptionContexts.EVENT_NAME_CREDITS_CONSUMPTION_EXPORT_ERROR,
  );
  return requestReport(CREDIT_CONSUMPTION_EXPORT_URL, { email });
}

export function ExportConsumptionReport(sheet: { open: boolean; setOpen: (open: boolean) => void }) {
  return (
    <ReportSheet {...sheet}>
      {form => <EmailReportForm {...form} testID="credits-consumption-export" send={send} />}
    </ReportSheet>
  );
}
