/*
 * Wires the shared e-mail form and report sheet to the export of credit consumption. The sheet
 * hands its form props to the child function, and the form calls send with the address.
 */
import { CREDIT_CONSUMPTION_EXPORT_URL } from '#/core/addresses';
import { trackAccountEvent } from '#/core/analytics';
import { EmailReportForm, ReportSheet, requestReport } from '#/features/reports';

/**
 * The event goes out before the request, so it counts attempts, failed ones included. The returned
 * result lets the form follow the request.
 */
function send(email: string) {
  trackAccountEvent('EVENT_NAME_CREDITS_CONSUMPTION_EXPORT');
  return requestReport(CREDIT_CONSUMPTION_EXPORT_URL, { email });
}

export function ExportConsumptionReport(sheet: { open: boolean; setOpen: (open: boolean) => void }) {
  return (
    <ReportSheet {...sheet}>
      {form => <EmailReportForm {...form} testID="credits-consumption-export" send={send} />}
    </ReportSheet>
  );
}
