import { listOf, number, type Read, record, text, wholeNumber } from '@sellvane/platform/readers';

export const readNamed = record({ id: wholeNumber, name: text });

/** Three sizes of one picture. */
export const readPicture = record({ original: text, main: text, gallerythumb: text });
export type Picture = Read<typeof readPicture>;

/** A make, model or variant. Auctions name it by `select_value`, bookings by `name`. */
const readNamePart = record({ id: wholeNumber, select_value: text, name: text });
export type NamePart = Read<typeof readNamePart>;

export const readCar = record({
  reference_number: text,
  model_year: number,
  make: readNamePart,
  model: readNamePart,
  variant: readNamePart,
  /** Kilometres. */
  mileage: number,
  transmission: text,
  /** The regional specification, such as "GCC Specs". */
  assembly: readNamed,
  /** Cubic centimetres; the number 0 stands for unknown. */
  engine_capacity: sent => (sent ? text(sent) : undefined),
  engine: text,
  registration_city: readNamed,
  main_picture: readPicture,
});
export type Car = Read<typeof readCar>;

/** A car on sale, and where it is parked. */
export const readInventory = record({
  id: wholeNumber,
  reference_number: text,
  full_title: text,
  main_picture: readPicture,
  pictures: listOf(readPicture),
  city: readNamed,
  location: record({ address: text }),
  inventoriable: readCar,
});
export type Inventory = Read<typeof readInventory>;
