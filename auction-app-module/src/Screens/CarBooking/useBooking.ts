import { useReducer, useState } from 'react';
import { QJA_CONFIRM_BOOKING, QJA_UPLOAD_PROOF } from '../../Analytics/events';
import { addNewBooking } from '../../Api/bookings';
import { EMIRATE_IDS, PAYMENT_PROOF } from '../../Constants/Constants';
import type { WonOffer } from '../../Records/Booking';
import { useAuctionMutation } from '../../Requests/useAuctionMutation';
import { storeFile } from '../../Uploads/FileUploadHelper';
import { showUploadFailure } from '../../Uploads/showUploadFailure';
import { asStored, type UploadFile } from '../../Uploads/UploadFile';
import { changeForm, EMPTY_FORM, type IdSide } from './bookingForm';
import { bookingOf } from './rules';
import { changeStep, FEES, PAYMENT } from './steps';
import { useBookingEvents } from './useBookingEvents';
import { usePinnedAddress } from './usePinnedAddress';

/** A booking in the making. Uploads and look-ups belong here and not to a step, so they go on when it is left. */
export function useBooking(offer: WonOffer) {
  const [form, change] = useReducer(changeForm, EMPTY_FORM);
  const [step, setStep] = useState(FEES);
  const [isBooked, setBooked] = useState(false);
  const track = useBookingEvents(offer);
  usePinnedAddress(form.pin, change);

  const [submit, { isLoading: isSubmitting }] = useAuctionMutation(
    () => {
      const booking = bookingOf(offer, form);
      // Who receives the car, and where, is none of the analytics service's business.
      const { offer_id, inventory_id, amount, booking_expense_ids, document_ids, payment_proof_ids } =
        booking;
      track(QJA_CONFIRM_BOOKING, {
        bookingData: { offer_id, inventory_id, amount, booking_expense_ids, document_ids, payment_proof_ids },
      });
      return addNewBooking({ booking });
    },
    { onSuccess: () => setBooked(true) },
  );

  const goToStep = (target: number) => {
    const next = changeStep(step, target, form);
    for (const event of next.events) track(event);
    if (next.checksFormat) change({ type: 'formatChecked' });
    setStep(next.step);
  };

  /** Tells whether the file was stored. */
  const upload = (file: UploadFile, storing: Promise<number>) =>
    storing.then(
      id => {
        change({ type: 'fileStored', file: asStored(file, id) });
        return true;
      },
      (failure: unknown) => {
        change({ type: 'fileDropped', file });
        showUploadFailure(failure);
        return false;
      },
    );

  return {
    offer,
    form,
    change,
    step,
    isSubmitting,
    isBooked,
    goToStep,
    proceed: () => (step === PAYMENT ? void submit() : goToStep(step + 1)),
    addSide: (side: IdSide, file: UploadFile, labelId: number | undefined) => {
      change({ type: 'sidePicked', side, file });
      void upload(file, storeFile(file, EMIRATE_IDS, labelId));
    },
    addProofs: (files: UploadFile[]) => {
      change({ type: 'proofsPicked', files });
      for (const file of files) {
        void upload(file, storeFile(file, PAYMENT_PROOF)).then(
          isStored => isStored && track(QJA_UPLOAD_PROOF),
        );
      }
    },
    removeProof: (file: UploadFile) => {
      change({ type: 'fileDropped', file });
      track(QJA_UPLOAD_PROOF);
    },
  };
}

export interface StepProps {
  booking: ReturnType<typeof useBooking>;
}
