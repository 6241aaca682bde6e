import { DefaultListingScreenParams } from '#/core/vocabulary';
import { deeplinkparser, getListingDetailsParams, getListingsParams } from './deeplinks';
import { auctionScreenOf, getAuctionRecord, getDeepLink } from './pushTap';

jest.mock('expo-crypto', () => ({ ...jest.requireActual('expo-crypto'), randomUUID: () => 'new' }));

test.each([
  ['ziredoded://leads', 'leads', ''],
  ['ziredoded://Leads/today/all?id=7', 'Leads', '7'],
  ['ziredoded://listings?a=1&id=7&id=8', 'listings', '7'],
  ['ziredoded://listings?id=a/b', 'listings', 'a/b'],
  ['ziredoded://listings?id=a%20b=c', 'listings', 'a%20b'],
  ['ziredoded://listings?a=1?id=7', 'listings', ''],
  ['ziredoded://listings?ID=7', 'listings', ''],
  ['https://links.example/go?to=ziredoded://account?id=7', 'account', '7'],
  ['', '', ''],
])('"%s" names "%s" with the id "%s"', (link, screen, id) => {
  const { getScreenName, getQueryParam } = deeplinkparser(link);
  expect([getScreenName(), getQueryParam('id')]).toEqual([screen, id]);
});

const defaults = DefaultListingScreenParams();
const only = (value: string) => ({ key: value, text: value });

test.each([
  [
    'listing_type=is_premium&status_type=active',
    { selectedListingType: only('is_premium'), selectedStatus: only('live') },
  ],
  ['rating_type=is_low_performing', { selectedRatingType: only('is_low_performing') }],
  [
    'is_auto_renew_enabled=off&expiry_in_days=7',
    { selectedExpiryStatus: only('off'), selectedExpiryIn: only('7') },
  ],
  ['status_type=live&expiry_in_days=5&listing_type=', {}],
  ['status_type=constructor', {}],
])('the listings are filtered by %s', (query, filters) => {
  expect(getListingsParams(defaults, `ziredoded://listings?${query}`)).toEqual({
    ...defaults,
    ...filters,
    notificationId: 'new',
  });
});

test('an empty id opens the details without one', () => {
  expect(getListingDetailsParams('ziredoded://listingdetails?listing_uuid=')).toEqual({});
});

const tapOn = (payload: Record<string, unknown>) => ({ data: { payload } });

test.each([
  [tapOn({ gcm_webUrl: 'android', app_extra: { moe_deeplink: 'ios' } }), 'android'],
  [tapOn({ gcm_webUrl: 7 }), ''],
  [{}, ''],
])('Android reads the link of %j as "%s"', (tap, link) => expect(getDeepLink(tap)).toBe(link));

test("an auction's record as an object wins over one as text", () => {
  const tap = tapOn({ gearloft_payload: '{}', app_extra: { screenData: { gearloft_payload: { a: 1 } } } });
  expect(getAuctionRecord(tap)).toEqual({ a: 1 });
});

const AUCTION = { screen_name: 'AuctionDetail' };
const NEGOTIATION = { screen_name: 'NegotiationDetail' };

test.each([
  [
    { ...AUCTION, auctionId: 90401, comingFromNotification: true, notificationId: '55' },
    'AuctionOfferDetails',
  ],
  [{ ...AUCTION, item: { id: '90401' } }, 'AuctionOfferDetails'],
  [{ ...NEGOTIATION, negotiationId: '', data: { id: 7701 } }, 'NEGOTIATIONS_DETATL_SCREEN'],
])('%j opens %s, as an object and as text', (params, screen) => {
  expect(auctionScreenOf(params)).toEqual({ screen, params });
  expect(auctionScreenOf(JSON.stringify(params))).toEqual({ screen, params });
});

test.each([
  ['{"screen_name":'],
  [AUCTION],
  [{ ...AUCTION, auctionId: '../users/4182' }],
  [{ ...AUCTION, auctionId: 90401, item: { id: '1?x=1' } }],
  [{ ...AUCTION, auctionId: 90401, notificationId: '1/../../logout' }],
  [{ ...NEGOTIATION, negotiationId: [7701] }],
  [{ ...NEGOTIATION, data: { id: 1.5 } }],
])('%j is refused', record => expect(() => auctionScreenOf(record)).toThrow());
