import { creditsCalculatorSchema, valuesOf } from './creditsCalculatorSchema';
import { resultRows } from './resultRows';

test.each<['year' | 'price', string, string | undefined]>([
  ['year', '1920', 'Please enter valid Year'],
  ['year', '1921', undefined],
  ['year', '2027', undefined],
  ['year', '2028', 'Please enter valid Year'],
  ['price', '1999', 'Please enter valid Price'],
  ['price', '2000', undefined],
  ['price', '99999999', undefined],
  ['price', '100000000', 'You exceeded max price'],
])('in 2026, the %s %s: %s', (field, text, message) => {
  const rules = creditsCalculatorSchema(2026)[field];
  expect(rules.find(([isKept]) => !isKept(text, valuesOf(null)))?.[1]).toBe(message);
});

const premium = { slug: 'onepackage-premium_ads', credits: 10, credits_required_for_refresh: 2 };
const photos = { slug: 'onepackage-photography', credits: 5 };
const spins = { slug: 'onepackage-view360', credits: 8 };
const both = { ...photos, view360Credits: 8 };

test.each([
  ['join the photographs', [premium, photos, spins], [premium, both]],
  ['give them their place when they come first', [spins, premium, photos], [both, premium]],
  ['make the row alone', [spins], [{ slug: photos.slug, view360Credits: 8 }]],
])('the 360 spins %s', (_, results, rows) => {
  expect(resultRows(results)).toEqual(rows);
});
