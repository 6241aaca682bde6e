import type { ChangeKind, Made } from '@sellvane/platform/requests/changes';
import { bookingCar } from '../Api/bookings';
import { addingPreference, deletingPreference, updatingPreference } from '../Api/preferences';
import { autoBidding, bidding } from '../Bidding/bids';
import { showSuccess } from '../Helpers/showToastMessage';
import { bookingsChanged } from '../Screens/Bookings/bookingsChanged';
import { accepting, countering } from '../Screens/NegotiationDetailScreen/moves';
import { translate } from '../Translations/translate';
import type { ForCar } from './changes';

/** Everything that is sent by `change`. What is not listed here is no longer looked for once the app was closed. */
export const changeKinds = [
  bidding,
  autoBidding,
  accepting,
  countering,
  bookingCar,
  addingPreference,
  updatingPreference,
  deletingPreference,
] as ChangeKind[];

/** Tells of a change that has got no answer, and was made all the same. */
export function tellLateSuccess({ chosen }: Made) {
  showSuccess(translate('Errors.lateSuccess'), (chosen as ForCar | undefined)?.car);
  bookingsChanged.notify();
}
