import { deletePick } from '@sellvane/platform/pickers/pickedFiles';
import { kindOf } from '@sellvane/platform/requests/RequestError';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { QJA_CONFIRM_BOOKING, QJA_UPLOAD_PROOF } from '../../Analytics/events';
import { bookCar, type Booked } from '../../Api/bookings';
import { ConfigManager } from '../../Config/ConfigManager';
import { EMIRATE_IDS, PAYMENT_PROOF } from '../../Constants/Constants';
import type { WonOffer } from '../../Records/Booking';
import { useAuctionMutation } from '../../Requests/useAuctionMutation';
import { auctionQueryKey } from '../../Requests/useAuctionQuery';
import { useAuctionUser } from '../../State/hooks';
import { storeFile } from '../../Uploads/FileUploadHelper';
import { showUploadFailure } from '../../Uploads/showUploadFailure';
import { asStored, type UploadFile } from '../../Uploads/UploadFile';
import { bookingsChanged } from '../Bookings/bookingsChanged';
import { changeForm, EMPTY_FORM, type IdSide } from './bookingForm';
import { bookingOf } from './rules';
import { changeStep, FEES, PAYMENT } from './steps';
import { useBookingEvents } from './useBookingEvents';
import { usePinnedAddress } from './usePinnedAddress';

/** A booking in the making. Uploads and look-ups belong here and not to a step, so they go on when it is left. */
export function useBooking(offer: WonOffer) {
  const [form, change] = useReducer(changeForm, EMPTY_FORM);
  const [step, setStep] = useState(FEES);
  /** What holds: an earlier try may have booked the car, for another address. */
  const [booked, setBooked] = useState<Booked>();
  const track = useBookingEvents(offer);
  const queryClient = useQueryClient();
  const userId = useAuctionUser()?.id;
  usePinnedAddress(form.pin, change);

  const renewOthers = () => {
    bookingsChanged.notify();
    // What the screens below have loaded says that the car can still be booked.
    void queryClient.invalidateQueries({ queryKey: auctionQueryKey(userId, []) });
  };
  const onBooked = (made: Booked) => {
    setBooked(made);
    renewOthers();
  };

  const [submit, { isLoading: isSending }] = useAuctionMutation(
    () => {
      const booking = bookingOf(offer, form);
      // Who receives the car, and where, is none of the analytics service's business.
      const { offer_id, inventory_id, amount, booking_expense_ids, document_ids, payment_proof_ids } =
        booking;
      track(QJA_CONFIRM_BOOKING, {
        bookingData: { offer_id, inventory_id, amount, booking_expense_ids, document_ids, payment_proof_ids },
      });
      return bookCar(booking, offer.auction?.id, onBooked);
    },
    {
      onSuccess: onBooked,
      // What was sent may have been booked all the same. Without a network, asking would raise the alert about that again.
      onFailure: failure => kindOf(failure) !== 'offline' && renewOthers(),
      nameOf: () => offer.inventory?.full_title,
    },
  );

  // A booking takes no proof afterwards, so it waits for those on their way. Losing one, reaching for another, or leaving
  // the step calls it off.
  const [delay, setDelay] = useState<'waitingForProof' | 'proofLost'>();
  const isAskedFor = delay === 'waitingForProof';
  // iPhones close the picker first, and may take seconds to hand over what was picked.
  const [isPicking, setPicking] = useState(false);
  const isDue = isAskedFor && !form.proofs.some(({ isUploading }) => isUploading);
  const send = useEffectEvent(async () => {
    await submit();
    setDelay(undefined);
  });
  useEffect(() => {
    if (isDue) void send();
  }, [isDue]);

  // An upload cannot be stopped; once its file is dropped, nobody wants to hear how it ends.
  const dropped = useRef(new Set<string>());
  const forget = (file: UploadFile) => {
    dropped.current.add(file.key);
    deletePick(file.uri).catch(failure => ConfigManager.report(failure));
  };
  const drop = (file: UploadFile, hasFailed = false) => {
    forget(file);
    // Who looks away until the upload ends must not take the car for booked.
    setDelay(was => (hasFailed && was ? 'proofLost' : undefined));
    change({ type: 'fileDropped', file });
  };

  const leave = useEffectEvent(() => {
    const { emiratesIdFront, emiratesIdBack, proofs } = form;
    [emiratesIdFront, emiratesIdBack, ...proofs].forEach(file => file && forget(file));
  });
  useEffect(() => () => leave(), []);

  const goToStep = (target: number) => {
    const next = changeStep(step, target, form);
    if (next.step !== step) {
      setDelay(undefined);
      setPicking(false);
    }
    for (const event of next.events) track(event);
    if (next.checksFormat) change({ type: 'formatChecked' });
    if (next.step === PAYMENT) change({ type: 'deliveryConfirmed' });
    setStep(next.step);
  };

  const upload = (file: UploadFile, storing: Promise<number>, onStored?: () => void) =>
    void storing.then(
      id => {
        if (dropped.current.has(file.key)) return;
        change({ type: 'fileStored', file: asStored(file, id) });
        onStored?.();
      },
      (failure: unknown) => {
        if (dropped.current.has(file.key)) return;
        drop(file, true);
        showUploadFailure(failure);
      },
    );

  return {
    offer,
    form,
    change,
    step,
    isSending,
    isSubmitting: isAskedFor || isSending,
    /** Nothing can be booked meanwhile. */
    isPicking,
    /** Why the car is not booked yet, though that was asked for. */
    delay: isDue ? undefined : delay,
    isBooked: booked !== undefined,
    earlierAddress:
      booked?.receiver_address === bookingOf(offer, form).receiver_address
        ? undefined
        : booked?.receiver_address,
    goToStep,
    proceed: () => (step === PAYMENT ? setDelay('waitingForProof') : goToStep(step + 1)),
    addSide: (side: IdSide, file: UploadFile, labelId: number | undefined) => {
      change({ type: 'sidePicked', side, file });
      upload(file, storeFile(file, EMIRATE_IDS, labelId));
    },
    removeSide: drop,
    /** The picker was opened, or has ended. */
    pickProofs: (isOpen: boolean) => {
      if (isOpen) setDelay(undefined);
      setPicking(isOpen);
    },
    addProofs: (files: UploadFile[]) => {
      change({ type: 'proofsPicked', files });
      for (const file of files) upload(file, storeFile(file, PAYMENT_PROOF), () => track(QJA_UPLOAD_PROOF));
    },
    removeProof: (file: UploadFile) => {
      drop(file);
      track(QJA_UPLOAD_PROOF);
    },
  };
}

export interface StepProps {
  booking: ReturnType<typeof useBooking>;
}
