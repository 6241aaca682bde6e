import { getDisplayText } from '#/features/listings/filterForm/appliedCars';
import { changedChoices, type FilterInputs, getSelectedMakesModels, startSelection } from './startSelection';
import { appliedFilters } from './trackAppliedFilters';

const makes = ['Audi', 'BMW', 'Kia'].map((text, index) => ({ text, key: `${index + 1}` }));

test('a link names options by their keys; what the form lacks gives the default', () => {
  const inputs = { selectedListingType: 'is_cotd', selectedExpiryStatus: 'on', selectedStatus: 'sold' };
  const keys = (agentType: 'sales' | 'rental') => {
    const { selectedListingType, selectedExpiryStatus, selectedStatus, selectedExpiryIn } = startSelection(
      inputs,
      agentType,
    );
    return [selectedListingType, selectedExpiryStatus, selectedStatus, selectedExpiryIn].map(
      ({ key }) => key,
    );
  };
  expect(keys('sales')).toEqual(['is_cotd', 'on', 'all', 'all']);
  expect(keys('rental')).toEqual(['all', 'on', 'all', 'all']);
});

test.each([
  ['3,1', ['Audi', 'Kia']],
  ['12,x', []],
])('the makes with the keys %s are %j', (ids, texts) => {
  expect(getSelectedMakesModels(ids, makes).map(({ text }) => text)).toEqual(texts);
});

test('an open form follows what comes into force beside it, and models go with their makes', () => {
  const [audi, bmw] = makes;
  const rejected = { key: 'rejected', text: 'Rejected' };
  const filtersOf = (inputs: FilterInputs) => startSelection(inputs, 'sales');
  const before = filtersOf({ selectedMakes: [audi!], selectedStatus: rejected });
  expect(changedChoices(before, filtersOf({ selectedMakes: [audi!], selectedStatus: rejected }))).toEqual({});
  expect(changedChoices(before, filtersOf({ selectedMakes: [bmw!], selectedStatus: rejected }))).toEqual({
    selectedMakes: [bmw],
    selectedModels: [],
  });
  expect(changedChoices(before, filtersOf({ selectedMakes: [audi!] }))).toMatchObject({
    selectedStatus: { key: 'all' },
  });
});

test.each([
  [0, 'Select'],
  [1, 'Audi'],
  [3, 'Audi + 2 More'],
])('%i chosen makes read "%s"', (count, summary) => {
  expect(getDisplayText('Select', 'More', makes.slice(0, count))).toBe(summary);
});

test('the analytics are told every single choice, and makes and models only when there are some', () => {
  const selection = startSelection({ selectedMakes: makes.slice(0, 2) }, 'sales');
  expect(appliedFilters(selection)).toBe(
    'makes: Audi,BMW|listing_type: all|rating_type: all|status: all|expiry_status: all|expiry_in: all',
  );
});
