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
  const { outcome, booked, isSubmitting, submit, close } = useBooking(details);

  return (
    <SheetOrModal
      open
      onClose={close}
      title={translate(isLarge && outcome === 'booked' ? 'request_submitted' : 'confirm_booking')}
      // Closed now, it would leave a filled-in form behind that books, and pays, once more.
      isDismissible={!isSubmitting}
      modalWidth={380}
    >
      {outcome === 'failed' || outcome === 'unanswered' ? (
        <FailurePanel text={outcome === 'unanswered' ? 'no_answer' : undefined} />
      ) : outcome === 'booked' ? (
        <SpinPhotographySuccess earlierSlot={booked === details ? undefined : booked.preferredDateTime} />
      ) : (
        <SpinPhotographyCreditsView carsCount={details.carsCount} isLoading={isSubmitting} onPress={submit} />
      )}
    </SheetOrModal>
  );
}
