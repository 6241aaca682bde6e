/*
 * Checks how the facet answer of a fake back end becomes options, and that an answer without makes
 * is rejected. Both tests sign a dealer in before they set the answer and ask for it.
 */
import { fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { getListingFilters, optionsOf } from './filterOptionsQuery';

const FACETS = '/dealer/v1/listing/facet/';
/**
 * Not in order of name, so that the sorting shows.
 */
const makes = [
  { id: 3, name: 'kia', model: [] },
  { id: 1, name: 'BMW', model: [{ id: 11, name: 'X5' }] },
  {
    id: 2,
    name: 'Audi',
    model: [
      { id: 21, name: 'Q7' },
      { id: 22, name: 'A4' },
    ],
  },
];

const { signal } = new AbortController();

test('offers the makes by name and the models of the chosen ones', async () => {
  await signInDealer();
  fakeMarketplace({ [FACETS]: call => call.answer(200, { make: makes }) });
  const sorted = await getListingFilters(signal);
  expect(optionsOf(sorted).makesOptions.map(({ text }) => text)).toEqual(['Audi', 'BMW', 'kia']);
  expect(optionsOf(sorted).modelOptions).toBeUndefined();
  // Key 99 belongs to no make and must add nothing. Models follow the order of these keys and keep
  // their received order within a make, so Q7 stays before A4.
  const chosen = [1, 2, 99].map(key => ({ key: `${key}`, text: '' }));
  expect(optionsOf(sorted, chosen).modelOptions).toEqual([
    { key: '11', text: 'X5' },
    { key: '21', text: 'Q7' },
    { key: '22', text: 'A4' },
  ]);
});

test('an answer without makes is a failure, not an empty choice', async () => {
  await signInDealer();
  fakeMarketplace({ [FACETS]: call => call.answer(200, { detail: 'Busy' }) });
  await expect(getListingFilters(signal)).rejects.toThrow();
});
