import { inArabic } from '../world/arabicCarNames';
import { CAR_MAKES } from '../world/cars';
import { makeNameOf } from './cars';

const POPULAR_COUNT = 6;

/** Makes that can be wished for, though no car of theirs comes up. */
const RARE = [
  'Bentley',
  'Cadillac',
  'Dodge',
  'GMC',
  'Infiniti',
  'Jaguar',
  'Mazda',
  'Suzuki',
  'Tesla',
  'Volvo',
];

const byShare = [...CAR_MAKES].sort((a, b) => b.share - a.share);
const others = [...byShare.slice(POPULAR_COUNT), ...RARE.map((name, i) => ({ id: 101 + i, name }))].sort(
  (a, b) => a.name.localeCompare(b.name),
);

/** The back office's list of makes: the popular ones first, then the others by their names. */
export const MAKE_LIST = [...byShare.slice(0, POPULAR_COUNT), ...others].map((make, place) => ({
  id: make.id,
  select_key: 'make',
  select_value: makeNameOf(make),
  select_value_tld: inArabic(make.name),
  name: makeNameOf(make),
  title: makeNameOf(make),
  popularity_number: place < POPULAR_COUNT ? place + 1 : null,
  external_id: make.id,
  ancestry: null,
  parent: null,
}));
