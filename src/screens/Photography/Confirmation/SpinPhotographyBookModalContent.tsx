import { useFingerGuard } from '@sellvane/platform/overlay/fingerGuard';
import { SheetOrModal } from '#/components/SheetOrModal';
import { translate } from '#/core/texts';
import type { PhotographyBookingDetails } from '#/core/utilities';
import { useIsLargeLayout } from '#/core/windowSize';
import { FailurePanel } from '#/features/credits/FormPage';
import { SpinPhotographyCreditsView } from './SpinPhotographyCreditsView';
import { SpinPhotographySuccess } from './SpinPhotographySuccess';
import { useBooking } from './useBooking';

/** Says what a booking will cost, sends it, and tells what became of it. */
export function SpinPhotographyBookModalContent({ details }: { details: PhotographyBookingDetails }) {
  const isLarge = useIsLargeLayout();
  const { outcome, isSubmitting, submit, close } = useBooking(details);
  useFingerGuard(outcome);

  return (
    <SheetOrModal
      open
      onClose={close}
      title={translate(isLarge && outcome?.isBooked ? 'request_submitted' : 'confirm_booking')}
      // Closed now, it would leave a filled-in form behind that books, and pays, once more.
      isDismissible={!isSubmitting}
      modalWidth={380}
    >
      {outcome?.isBooked ? (
        <SpinPhotographySuccess earlierSlot={outcome.isEarlier ? outcome.slot : undefined} />
      ) : outcome ? (
        <FailurePanel text={outcome.text} />
      ) : (
        <SpinPhotographyCreditsView carsCount={details.carsCount} isLoading={isSubmitting} onPress={submit} />
      )}
    </SheetOrModal>
  );
}
