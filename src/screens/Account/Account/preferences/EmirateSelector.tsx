import { useEffect, useState } from 'react';
import { CitySelectorIcon } from '#/components/icons/CitySelectorIcon';
import { OptionsPicker } from '#/components/Options';
import { PageEntry } from '#/components/PageEntry';
import { trackAccountEvent } from '#/core/analytics';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { getSelectedCity, removeSelectedCity, setSelectedCity } from '#/core/storage';
import { translate } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import { getCities } from '#/features/placeAnAd/cities';

const ALL = 'all';

/** The emirate whose site serves the marketplace's web pages. */
export function EmirateSelector() {
  const [isOpen, setOpen] = useState(false);
  /** Absent until the stored one was read. */
  const [key, setKey] = useState<string>();

  useEffect(() => {
    getSelectedCity().then(
      (stored = ALL) => setKey(stored),
      reportAs(ExceptionContexts.GET_SELECTED_CITY_EXCEPTION),
    );
  }, []);

  const allCities = { key: ALL, text: translate('all_cities') };
  const cities = [allCities, ...getCities()];
  const selected = cities.find(city => city.key === key) ?? allCities;

  const choose = (city: OptionItem) => {
    trackAccountEvent('EVENT_NAME_CHANGE_CITY', {
      name: 'city',
      value: city.text,
    });
    setKey(city.key);
    if (city.key === ALL)
      removeSelectedCity().catch(reportAs(ExceptionContexts.REMOVE_SELECTED_CITY_EXCEPTION));
    else setSelectedCity(city.key).catch(reportAs(ExceptionContexts.SET_SELECTED_CITY_EXCEPTION));
  };

  return (
    <>
      <PageEntry
        testID="select-city-nav-btn"
        title="city"
        picture={<CitySelectorIcon />}
        value={selected.text}
        isLoading={key === undefined}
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
