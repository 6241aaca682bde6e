import { toLatinDigits } from '@sellvane/platform/mirror/directed';
import {
  type DOOR_STEP_DELIVERY,
  EMAIL_REGEX,
  type PICK_UP_DELIVERY,
  SELLVANE_PHONE_REGEX,
} from '../../Constants/Constants';
import type { Coordinate } from '../../Navigation/params';
import type { BookingExpense } from '../../Records/Booking';
import type { UploadFile } from '../../Uploads/UploadFile';
import type { DeliveryCity } from './expenses';

export type Delivery = typeof DOOR_STEP_DELIVERY | typeof PICK_UP_DELIVERY;
export type IdSide = 'emiratesIdFront' | 'emiratesIdBack';

/** What the bidder has chosen, typed and uploaded. Amounts are not kept: they follow from the choices. */
export interface BookingForm {
  /** In the order in which they were ticked. */
  selectedAdditionalValues: BookingExpense[];
  delivery?: Delivery;
  selectedLocation?: DeliveryCity;
  doorStepDeliveryAddress: string;
  pin?: Coordinate;
  /** The address of the place that was found at the pin, and the point at which the map shows it. */
  placeAddress?: string;
  placeCentre?: Coordinate;
  /** The address was edited after the pin was set, or confirmed: the pin's own address must not replace it any more. */
  isAddressTyped: boolean;
  name: string;
  email: string;
  phone: string;
  emailError: boolean;
  phoneError: boolean;
  /** How often the format was checked. Each check puts the focus on the first field that is wrong. */
  formatChecks: number;
  emiratesIdFront?: UploadFile;
  emiratesIdBack?: UploadFile;
  proofs: UploadFile[];
}

export const EMPTY_FORM: BookingForm = {
  selectedAdditionalValues: [],
  doorStepDeliveryAddress: '',
  isAddressTyped: false,
  name: '',
  email: '',
  phone: '',
  emailError: false,
  phoneError: false,
  formatChecks: 0,
  proofs: [],
};

export type FormChange =
  | { type: 'serviceToggled'; service: BookingExpense }
  | { type: 'deliveryChosen'; delivery: Delivery }
  | { type: 'cityChosen'; city: DeliveryCity }
  | { type: 'addressTyped'; text: string }
  | { type: 'pinned'; pin: Coordinate }
  | { type: 'placeFound'; pin: Coordinate; address: string; centre?: Coordinate }
  | { type: 'receiverTyped'; field: 'name' | 'email' | 'phone'; text: string }
  | { type: 'formatChecked' }
  | { type: 'deliveryConfirmed' }
  | { type: 'sidePicked'; side: IdSide; file: UploadFile }
  | { type: 'proofsPicked'; files: UploadFile[] }
  | { type: 'fileStored'; file: UploadFile }
  | { type: 'fileDropped'; file: UploadFile };

/** The only way to change the form: uploads and look-ups end late, and must meet the form as it is by then. */
export function changeForm(form: BookingForm, change: FormChange): BookingForm {
  switch (change.type) {
    case 'serviceToggled': {
      const chosen = form.selectedAdditionalValues;
      const others = chosen.filter(({ id }) => id !== change.service.id);
      const wasChosen = others.length < chosen.length;
      return { ...form, selectedAdditionalValues: wasChosen ? others : [...chosen, change.service] };
    }
    case 'deliveryChosen':
      return { ...form, delivery: change.delivery };
    case 'cityChosen': {
      const isSame = change.city.id === form.selectedLocation?.id;
      // A pin in another city would send the car there.
      const kept = isSame || isPinnedIn(change.city, form) ? form : withoutPin(form);
      return { ...kept, selectedLocation: change.city };
    }
    case 'addressTyped':
      return { ...form, doorStepDeliveryAddress: change.text, isAddressTyped: true };
    case 'pinned': {
      // The map opens at the place that was found. Confirmed there, it is the same pin.
      const isSame = isSamePoint(change.pin, form.placeCentre);
      if (isSame && form.doorStepDeliveryAddress.trim()) return form;
      // Whoever has cleared the address wants it looked up again, which a new record of the same pin sets off.
      const pin = isSame && form.pin ? { ...form.pin } : change.pin;
      return { ...withoutPin(form), pin, isAddressTyped: false };
    }
    case 'placeFound':
      if (change.pin !== form.pin) return form;
      return {
        ...form,
        placeAddress: change.address,
        placeCentre: change.centre,
        doorStepDeliveryAddress: form.isAddressTyped ? form.doorStepDeliveryAddress : change.address,
      };
    case 'receiverTyped':
      return {
        ...form,
        [change.field]: change.field === 'phone' ? toLatinDigits(change.text) : change.text,
        emailError: form.emailError && change.field !== 'email',
        phoneError: form.phoneError && change.field !== 'phone',
      };
    case 'formatChecked':
      return { ...form, ...checkFormat(form), formatChecks: form.formatChecks + 1 };
    case 'deliveryConfirmed':
      return { ...form, isAddressTyped: true };
    case 'sidePicked':
      return { ...form, [change.side]: change.file };
    case 'proofsPicked':
      return { ...form, proofs: [...form.proofs, ...change.files] };
    case 'fileStored':
      return replaceFile(form, change.file.key, change.file);
    case 'fileDropped':
      return replaceFile(form, change.file.key, undefined);
  }
}

/** Keyboards add a blank to what they complete, so blanks at the ends do not count. */
export function checkFormat({ email, phone }: BookingForm) {
  const breaks = (pattern: RegExp, text: string) => text !== '' && !pattern.test(text);
  return {
    emailError: breaks(EMAIL_REGEX, email.trim()),
    phoneError: breaks(SELLVANE_PHONE_REGEX, phone.trim()),
  };
}

const isSamePoint = (one: Coordinate, other: Coordinate | undefined) =>
  one.latitude === other?.latitude && one.longitude === other.longitude;

/** What the pin has written goes with it; what somebody has typed stays. */
function withoutPin(form: BookingForm): BookingForm {
  const { doorStepDeliveryAddress: address, placeAddress } = form;
  return {
    ...form,
    pin: undefined,
    placeAddress: undefined,
    placeCentre: undefined,
    doorStepDeliveryAddress: address === placeAddress ? '' : address,
  };
}

/**
 * Whether the pin is known to lie in a city. An address may name a larger city nearby as well, so one that also names the
 * city chosen before tells nothing.
 */
function isPinnedIn(city: DeliveryCity, { placeAddress = '', selectedLocation }: BookingForm) {
  const parts = placeAddress.split(',').map(part => part.trim().toLowerCase());
  const names = ({ name }: DeliveryCity) => name !== undefined && parts.includes(name.toLowerCase());
  return names(city) && !(selectedLocation && names(selectedLocation));
}

function replaceFile(form: BookingForm, key: string, replacement: UploadFile | undefined): BookingForm {
  const replaced = (file: UploadFile | undefined) => (file?.key === key ? replacement : file);
  return {
    ...form,
    emiratesIdFront: replaced(form.emiratesIdFront),
    emiratesIdBack: replaced(form.emiratesIdBack),
    proofs: form.proofs.flatMap(proof => replaced(proof) ?? []),
  };
}
