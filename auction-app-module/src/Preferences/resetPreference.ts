import { auctionMoreTabEvents } from '../Analytics/eventParams';
import { QJA_ViEW_PREFERENCES } from '../Analytics/events';
import { triggerEvent } from '../Analytics/triggerEvent';
import { defaultRange } from '../Filters/filterRules';
import { withoutMakes } from '../Filters/makeSelection';
import type { PreferenceForm } from '../Records/FilterField';
import { useAuctionUser } from '../State/hooks';

export const resetPreference = ({
  title,
  makeModel,
  year,
  mileage,
  price,
  spec,
}: PreferenceForm): PreferenceForm => ({
  title: { ...title, selectedValue: '' },
  makeModel: {
    ...makeModel,
    selectedValue: withoutMakes(makeModel.selectedValue ?? []),
    selectedAllValues: false,
  },
  year: { ...year, values: defaultRange(year) },
  mileage: { ...mileage, values: defaultRange(mileage) },
  price: { ...price, values: defaultRange(price) },
  spec: { ...spec, selectedValue: spec.defaultSelectedAssembly },
});

/** Every way to the preferences, and into one of them, counts as the row of the More tab. */
export function useTrackPreferencesView() {
  const user = useAuctionUser();
  return () =>
    triggerEvent(QJA_ViEW_PREFERENCES, auctionMoreTabEvents(user, QJA_ViEW_PREFERENCES, 'Preferences'));
}
