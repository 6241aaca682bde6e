import { PickerField } from '#/components/Form/PickerField';
import { translate } from '#/core/texts';
import type { Place } from '#/features/photography/photographyApi';
import { useSpinPhotography } from '#/features/photography/spinPhotographyState';
import { placeName } from './SellvaneBranch';
import type { Appointment } from './useAppointment';

const byEnglishName = (one: Place, other: Place) =>
  one.name_en.toLowerCase().localeCompare(other.name_en.toLowerCase());

export function YourShowroom({
  appointment: { city, place, chooseCity, chooseArea },
}: {
  appointment: Appointment;
}) {
  const { photographyCities: cities, locationsSchedule: areas } = useSpinPhotography();
  const optionsOf = (places: Place[]) => places.map(one => ({ key: one.key, text: placeName(one) }));
  const selectCity = translate('account_screen.spin_photography.fields.select_city_placeholder');
  const selectArea = translate('account_screen.spin_photography.fields.select_area_placeholder');

  return (
    <>
      <PickerField
        testID="select-sellvane-branch-btn"
        hidesLabel
        label={selectCity}
        placeholder={selectCity}
        options={optionsOf([...cities].sort(byEnglishName))}
        value={city?.key ?? ''}
        onChange={chooseCity}
        isDisabled={cities.length === 0}
        picker={{ reset: () => chooseCity() }}
      />
      <PickerField
        testID="select-area-btn"
        hidesLabel
        label={selectArea}
        placeholder={selectArea}
        options={optionsOf(areas)}
        value={place?.key ?? ''}
        onChange={chooseArea}
        isDisabled={!city || areas.length === 0}
        picker={{ reset: () => chooseArea() }}
      />
    </>
  );
}
