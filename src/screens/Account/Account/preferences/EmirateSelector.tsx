import { useState } from 'react';
import { CitySelectorIcon } from '#/components/icons/CitySelectorIcon';
import { OptionsPicker } from '#/components/Options';
import { PageEntry } from '#/components/PageEntry';
import { trackAccountEvent } from '#/core/analytics';
import { getSelectedCity, removeSelectedCity, setSelectedCity, useKept } from '#/core/storage';
import { translate } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import { getCities } from '#/features/placeAnAd/cities';

const ALL = 'all';

/** The emirate whose site serves the marketplace's web pages. */
export function EmirateSelector() {
  const [isOpen, setOpen] = useState(false);
  const [key, setKey] = useKept(getSelectedCity, chosen =>
    chosen ? setSelectedCity(chosen) : removeSelectedCity(),
  );

  const allCities = { key: ALL, text: translate('all_cities') };
  const cities = [allCities, ...getCities()];
  const selected = cities.find(city => city.key === key) ?? allCities;

  const choose = (city: OptionItem) => {
    trackAccountEvent('EVENT_NAME_CHANGE_CITY', {
      name: 'city',
      value: city.text,
    });
    setKey(city.key === ALL ? undefined : city.key);
  };

  return (
    <>
      <PageEntry
        testID="select-city-nav-btn"
        title="city"
        picture={<CitySelectorIcon />}
        value={selected.text}
        // As the empty text reads what the device fails to tell.
        isLoading={key === ''}
        button={{ testID: 'select-city-perference-btn' }}
        onPress={() => setOpen(true)}
      />
      <OptionsPicker
        open={isOpen}
        onClose={() => setOpen(false)}
        title={translate('city')}
        dataList={cities}
        selectedItems={[selected]}
        onApply={([chosen]) => choose(chosen ?? allCities)}
        reset={() => choose(allCities)}
      />
    </>
  );
}
