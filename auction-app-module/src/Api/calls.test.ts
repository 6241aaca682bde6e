/*
 * Runs the calls of this folder against a fake back office. Each test fixes an answer, makes a
 * call, and then looks at the value, the error or the request that went out. Configuration and
 * session header are set once and shared, while the answer is set anew in each test before its
 * first call.
 */
import { type FakeAnswer, fakeBackOffice } from '../../test/fakeBackOffice';
import { updateHeaders } from '../Client/sessionHeaders';
import { ConfigManager } from '../Config/ConfigManager';
import { getPreferencesInitialValues } from '../Helpers/getPreferencesInitialValues';
import { getOfferListingsNewApi } from './auctionIndex';
import { getAuctionDetails, placeAnOffer } from './auctions';
import { getInvoices } from './bookings';
import { getLocationFromLatLong } from './geocoding';
import { updateUserPreferences } from './preferences';
import { getUserNotifications } from './users';

// Jest lifts this above the imports, so the modules under test already load with the mocked
// network state.
jest.mock('../Client/networkState', () => ({
  getNetworkState: async () => ({ isConnected: true, type: 'wifi' }),
}));

/**
 * The same body is given however often it is asked for, as in the paging test. The returned array
 * fills as calls are made, so it is read after them.
 */
const answering = (body: FakeAnswer['body']) => fakeBackOffice({ '': () => ({ body }) }).requests;

beforeAll(async () => {
  // One origin for all servers, as with a local back end.
  ConfigManager.configure({
    origin: 'http://local.example',
    settings: { sellvane_dealer_app: 'true', mapbox_access_token: 'pk' },
  });
  // Addresses are built at each call and not on import, so it is enough that this has finished
  // before the first test.
  await ConfigManager.setEnvs();
  // With a session in place, the empty headers in the geocoding test prove something.
  updateHeaders({ 'access-token': 'secret' });
});

test('a record comes with numbers for numbers, and without what is of no use', async () => {
  answering({
    auction: {
      id: '7',
      admin_fee: '1300',
      highest_bid: 'n/a',
      won_offer: null,
      group_ids: [3, null, '../'],
      inventory: { pictures: 'none' },
    },
  });
  // '7' and '1300' become numbers; 'n/a', null and '../' are dropped. toStrictEqual also fails on
  // a key that is present but undefined, so unusable fields have to be gone altogether.
  expect(await getAuctionDetails(7)).toStrictEqual({ id: 7, admin_fee: 1300, group_ids: [3], inventory: {} });
});

const bid = () => placeAnOffer({ amount: 500, user_id: 1, auction_id: 7 });

// The calls stand in functions because Jest builds this table before beforeAll has run; a request
// made here would find no configuration.
test.each<[string, () => Promise<unknown>, object]>([
  ['a refused bid', bid, { success: false, message: 'Too low' }],
  ['a bid that is not confirmed', bid, { message: 'Try later' }],
  ['an answer without its record', () => getAuctionDetails(7), { auction: { admin_fee: 1 } }],
  ['a page without its list', () => getUserNotifications(), { error: 'Down' }],
])('%s fails with what the back office said', async (_, call, body) => {
  answering(body);
  await expect(call()).rejects.toMatchObject({ kind: 'refused', body });
});

test('pages lead on to the last, and a value in their query is encoded', async () => {
  // The second payment has no id, so it is left out of the rows without failing the page.
  const requests = answering({ payments: [{ id: 1 }, {}], pagination: { total_pages: 2 } });
  expect(await getInvoices('+97150&x')).toEqual({ rows: [{ id: 1 }], next: 2 });
  // Page 2 of 2: 2 < 2 is false, so there is no next page.
  expect((await getInvoices('+97150&x', 2)).next).toBeUndefined();
  expect(requests[1]!.path).toMatch(/\.phone]=%2B97150%26x&f\[.*=verified&page=2$/);
});

test('the geocoding service learns of no session', async () => {
  const requests = answering({ features: [{ place_name: 'Al Barsha', center: [55.2, 25.1] }] });
  expect(await getLocationFromLatLong(25.1, 55.2)).toMatchObject({ place_name: 'Al Barsha' });
  expect(requests[0]!.path).toBe(
    'geocoding/v5/mapbox.places/55.2,25.1.json?access_token=pk&autocomplete=true',
  );
  // Not even the access token from beforeAll may turn up here.
  expect(requests[0]!.headers).toEqual({});
});

test('an edited preference is sent with its bounds, its removed and added makes, and the default specs', async () => {
  const requests = answering({});
  const saved = {
    id: 901,
    title: 'Mine',
    min_year: 2018,
    max_year: 2020,
    min_price: 0,
    car_preferences: [{ id: 44, make: { id: 5 } }],
  };
  // Of these two only the one with the slug "gcc-specs" is chosen by default, hence assembly_ids
  // of [20].
  const assembliesData = [{ id: 21 }, { id: 20, slug: 'gcc-specs' }];
  const form = getPreferencesInitialValues(saved, { assembliesData });
  // The saved make 5 is marked and not taken out, since its entry 44 has to be sent with _destroy.
  // Make 9 is new and has no entry id yet.
  form.makeModel.selectedValue = [
    { ...form.makeModel.selectedValue![0]!, destroy: true },
    { make: { id: 9 } },
  ];
  await updateUserPreferences(form, { id: 4182 }, 901);
  expect(requests[0]!.body).toEqual({
    user: {
      preferences_attributes: [
        {
          id: 901,
          title: 'Mine',
          min_year: 2018,
          max_year: 2020,
          min_mileage: 1,
          max_mileage: 500_000,
          min_price: 1,
          max_price: 2_000_000,
          is_all_mmv: false,
          car_preferences_attributes: [{ id: 44, _destroy: true, make_id: 5 }, { make_id: 9 }],
          assembly_ids: [20],
        },
      ],
    },
  });
});

test('a search names only the filters that restrict something', async () => {
  const requests = answering({ auctions: [] });
  // All three ranges share the names "from" and "to", so one that should be left out would show up
  // in the address.
  const range = { key: '', type: '', starting: 1, ending: 9, filterKeyGte: 'from', filterKeyLte: 'to' };
  await getOfferListingsNewApi({ groups: [{ id: 3 }] }, 2, {
    car: {
      key: '',
      type: '',
      filterKey: ['make', 'model', 'variant'],
      selectedValue: { make: { id: 5 }, model: { id: 6 } },
    },
    city: { key: '', type: '', filterKey: 'city', selectedValue: { id: 1, name: 'Dubai' } },
    whole: { ...range, values: [1, 9] },
    crossed: { ...range, values: [5, 2] },
    narrow: { ...range, values: [2, 5] },
  });
  // "whole" equals its limits of 1 and 9, and "crossed" runs from 5 down to 2, so neither is sent.
  // "narrow" gives from=2 and to=5, and the variant that was not selected has no parameter.
  expect(requests[0]!.path).toBe(
    'api/auction/auctions/app_index?page=2&make=5&model=6&city=1&from=2&to=5&sort[end_time]=asc&f[groups.id][]=3',
  );
});
