import { BankCard } from './BankCard';
import { PaymentAttachmentPicker } from './PaymentAttachmentPicker';
import type { StepProps } from './useBooking';

/** The third step: where the money goes, and the proof that it went. */
export function Payment({ booking }: StepProps) {
  return (
    <>
      <BankCard />
      <PaymentAttachmentPicker booking={booking} />
    </>
  );
}
