/*
 * Builds the parameters of events about one auctioned car, in two shapes, and leaves the sending
 * to its callers. One function looks the event up in a table that says which facts it carries, and
 * passes them through `eventParams`, which drops those without a value. The other returns a flat
 * record in camel case, where fields without a value stay as undefined keys. Both read the car
 * from the auction's inventory and cope with its absence.
 */
import { getNameOfCar } from '../Helpers/carNames';
import type { Auction } from '../Records/Auction';
import { eventParams, type EventUser } from './eventParams';
import * as events from './events';

/**
 * Names the screen and its section, and also the area unless the caller gives another.
 */
const SCREEN = 'Auction Car Detail';

/** `amountAs`: the name under which the event carries its amount. */
const DETAIL_EVENTS: Record<string, { button: string; year?: true; name?: true; amountAs?: string }> = {
  [events.QJA_BACK]: { button: 'Back', year: true },
  [events.QJA_VIEW_IMG]: { button: 'Click Image', year: true, name: true },
  [events.QJA_FULL_GALLERY]: { button: 'View Full Gallery', name: true },
  [events.QJA_MAKE_OFFER1]: { button: 'Make an Offer 1', year: true, name: true },
  [events.QJA_MAKE_OFFER2]: { button: 'Make an Offer 2', year: true, name: true },
  [events.QJA_INCREMENT_AMOUNT]: {
    button: 'Increase Offer Button',
    year: true,
    name: true,
    amountAs: 'incrementedAmount',
  },
  [events.QJA_DECREMENT_AMOUNT]: {
    button: 'Decrease Offer Button',
    year: true,
    name: true,
    amountAs: 'decrementedAmount',
  },
  [events.QJA_CONFIRM_OFFER]: { button: 'Confirm Offer', year: true, name: true, amountAs: 'bid_amount' },
  [events.QJA_AUTO_BID_TOGGLE]: { button: 'Auto Bid Toggle', name: true },
  [events.QJA_INSPECTION_SECTION]: { button: 'View Inspection Report Sections', name: true },
  [events.QJA_VIEW_BODY_DAMAGE]: { button: 'View Body Damage', name: true },
  [events.QJA_BOOK_CAR_NOW]: { button: 'Book Car Now', year: true, name: true },
};

/**
 * `amount` counts only for events whose table row has `amountAs`; for the others it is ignored.
 */
export function auctionDetailPageEvents(
  user: EventUser,
  auction: Pick<Auction, 'inventory'> | undefined,
  eventName: string,
  amount?: number,
  area = SCREEN,
) {
  const car = auction?.inventory?.inventoriable;
  // An event without a row still gets its parameters, only without button, year, name or amount.
  const { button, year, name, amountAs } = DETAIL_EVENTS[eventName] ?? {};
  // A fact that the row does not ask for comes out undefined and is dropped by `eventParams`. An
  // amount of 5000 on QJA_CONFIRM_OFFER becomes `bid_amount: 5000`.
  return eventParams(eventName, [SCREEN, SCREEN, area], {
    user_id: user?.id,
    car_reference: car?.reference_number,
    button_Action: button,
    car_model_year: year && car?.model_year,
    make_model_variant: name && getNameOfCar(car),
    ...(amountAs && { [amountAs]: amount }),
  });
}

/** The car's values under the names that the events of a booking use. @public */
export function getEventValues(
  offerPrice: number | undefined,
  mode: string | undefined,
  eventName: string,
  auction: Auction,
  amount: number | undefined,
  user: EventUser,
  screen?: { route?: { params?: { countOfCars?: number } } },
) {
  const car = auction.inventory?.inventoriable;
  const carReference = car?.reference_number;
  const counted = { carReference, countOfCars: screen?.route?.params?.countOfCars };
  // The extras of each event, all built on every call though one entry at most is used. An event
  // that is not listed adds nothing.
  const byEvent: Record<string, object> = {
    [events.QJA_VIEW_IMG]: counted,
    [events.QJA_MAKE_OFFER1]: counted,
    [events.QJA_MAKE_OFFER2]: counted,
    [events.QJA_BACK]: counted,
    [events.QJA_INCREMENT_AMOUNT]: { ...counted, incrementedAmount: amount },
    [events.QJA_DECREMENT_AMOUNT]: { ...counted, decrementedAmount: amount },
    [events.QJA_BOOK_CAR_NOW]: { carReference, groups: JSON.stringify(user?.groups) },
  };
  // Later spreads win over earlier fields. The offer price comes in only when `mode` is
  // 'offerPrice' and the price is not 0; it brings the car reference along, which an unlisted
  // event would otherwise lack.
  return {
    userId: user?.id,
    makeModelVariant: getNameOfCar(car),
    modelYear: car?.model_year,
    numberOfBidsOnCar: auction.total_valid_offers,
    highestOffer: auction.highest_offer?.bid_amount,
    mileage: car?.mileage,
    transmission: car?.transmission,
    ...byEvent[eventName],
    ...(offerPrice && mode === 'offerPrice' ? { offerPrice, carReference } : {}),
  };
}
