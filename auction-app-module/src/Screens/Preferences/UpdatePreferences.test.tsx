/*
 * Runs the listing and the editor in one navigation stack against a fake back office, and follows
 * a preference from typing to the saved answer. The order of the steps carries the test: a value
 * typed before the reset must vanish, values typed after it must reach the request, and the answer
 * must then appear in the listing and in the store. The last step opens the editor again to see
 * what a new preference is called by then.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fakeBackOffice } from '../../../test/fakeBackOffice';
import { renderInAuctions } from '../../../test/renderInAuctions';
import { updateHeaders } from '../../Client/sessionHeaders';
import { ConfigManager } from '../../Config/ConfigManager';
import { DEFAULT_MAX_YEAR } from '../../Constants/Constants';
import { PREFERENCES_LISTING, UPDATE_PREFERENCES } from '../../Constants/RouteNames';
import { PreferenceListing } from './PreferenceListing';
import { UpdatePreferences } from './UpdatePreferences';

jest.mock('../../Client/networkState', () => ({
  getNetworkState: async () => ({ isConnected: true, type: 'wifi' }),
}));

const ACCOUNT = 'api/auction/auction_users/4182';
const SAVE = `${ACCOUNT}/update_v1`;
const Stack = createNativeStackNavigator();

// The settings are in place before the first render: configure hands them over, then setEnvs is
// awaited.
beforeAll(async () => {
  ConfigManager.configure({ origin: 'http://local.example', settings: { sellvane_dealer_app: 'true' } });
  await ConfigManager.setEnvs();
  updateHeaders({ 'access-token': 'secret' });
});

// On a phone, a tap on a button takes the focus from no field.
test('a number that is still being typed is saved, unless a reset came after it', async () => {
  // The answer's title differs from the typed "Cheap", and the listing starts empty, so "As
  // answered" on the screen can come from nothing but the reply to the save.
  const backOffice = fakeBackOffice({
    [SAVE]: () => ({ body: { user: { preferences: [{ id: 1, title: 'As answered' }] } } }),
    [`${ACCOUNT}/preferences`]: () => ({ body: { preferences: [], max_preferences: 0 } }),
    [ACCOUNT]: () => ({ body: { user: { id: 4182, assemblies: [{ id: 20, slug: 'gcc-specs' }] } } }),
    'api/item_lists': () => ({ body: { success: true, item_lists: [{ id: 3, select_value: 'Audi' }] } }),
  });
  const { store } = renderInAuctions(
    <Stack.Navigator>
      <Stack.Screen name={PREFERENCES_LISTING} component={PreferenceListing} />
      <Stack.Screen name={UPDATE_PREFERENCES} component={UpdatePreferences} />
    </Stack.Navigator>,
  );
  fireEvent.press(await screen.findByText('Set Preferences'));

  // changeText sends no blur, so 2015 is still a draft when Reset is pressed.
  fireEvent.changeText(await screen.findByTestId('field-year-from'), '2015');
  fireEvent.press(screen.getByText('Reset'));
  expect(screen.getByTestId('field-year-from')).toHaveDisplayValue('2000');

  // These two come after the reset and are left without a blur as well, so the save itself has to
  // take them up.
  fireEvent.changeText(screen.getByTestId('field-title'), 'Cheap');
  fireEvent.changeText(screen.getByTestId('field-price-to'), '40000');
  // The button takes no tap in its first moments.
  await act(() => new Promise(resolve => setTimeout(resolve, 450)));
  fireEvent.press(screen.getByText('Save Preferences'));

  await screen.findByText('As answered');
  // The typed "40000" arrives as the number 40,000 and the first year as 2000, not 2015. The other
  // ranges go out at their full width, and assembly 20 is sent though the test picked none.
  expect(backOffice.to(SAVE)[0]!.body.user).toEqual({
    preferences_attributes: [
      {
        title: 'Cheap',
        assembly_ids: [20],
        min_year: 2000,
        max_year: DEFAULT_MAX_YEAR,
        min_mileage: 1,
        max_mileage: 500_000,
        min_price: 1,
        max_price: 40_000,
      },
    ],
  });
  expect(store.getState().user.user?.preferences).toEqual([{ id: 1, title: 'As answered' }]);

  // A maximum of 0 is none that the back office has set.
  fireEvent.press(screen.getByTestId('add-preference'));
  // The store holds one preference by now, so the title offered for the next one ends in 2.
  await screen.findByDisplayValue('Preference 2');
});
