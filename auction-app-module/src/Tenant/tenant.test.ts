import AsyncStorage from '@react-native-async-storage/async-storage';
import { configureStore } from '@reduxjs/toolkit';
import { type FakeAnswer, fakeBackOffice, held } from '../../test/fakeBackOffice';
import { clearHeaders, SessionHeaders } from '../Client/sessionHeaders';
import { ConfigManager } from '../Config/ConfigManager';
import { beginSession } from '../Session/currentSession';
import { auctionReducers } from '../State/AuctionStore';
import { TranslationManager } from '../Translations/TranslationManager';
import { ensureTenant, setUpTenant } from './setUpTenant';

jest.mock('../Client/networkState', () => ({
  getNetworkState: async () => ({ isConnected: true, type: 'wifi' }),
}));

const TENANT = 'current/public_details';
const settings = {
  sellvane_dealer_app: 'true',
  gearloft_api_url_prod: 'https://prod.example',
  gearloft_api_url_debug: 'https://staging.example/',
  auction_auth_token_prod: 'prod-token',
  auction_auth_token_debug: 'staging-token',
};
const english = { default_locale: 'en', default_locale_direction: 'ltr' };
const answerWith = (configuration: object | undefined, currency_code = 'AED'): FakeAnswer => ({
  body: { success: true, tenant: { country: { currency_code }, configuration } },
});

const newStore = () => configureStore({ reducer: auctionReducers });
const instance = TranslationManager.getInstance();

beforeEach(async () => {
  await AsyncStorage.clear();
  await instance.changeLanguage('en');
  clearHeaders();
  ConfigManager.configure({ settings });
});

test.each([
  ['.com', undefined, 'https://prod.example/', 'prod-token'],
  ['.staging', undefined, 'https://staging.example/', 'staging-token'],
  [undefined, undefined, 'https://staging.example/', 'staging-token'],
  ['.com', 'http://127.0.0.1:8080', 'http://127.0.0.1:8080/', 'prod-token'],
])('the environment %s with the origin %s leads to %s', async (environment, origin, address, token) => {
  ConfigManager.configure({ settings, origin, getQJSiteExtension: async () => environment });
  await ConfigManager.setEnvs();
  expect([ConfigManager.GEARLOFT_API_URL, ConfigManager.AUCTION_AUTH_TOKEN]).toEqual([address, token]);
});

// What the tenant offers, what the device keeps, and what comes of both.
test.each<[string, object, string | null, { offered: string[]; speaks: string; keeps: string | undefined }]>([
  ['its default', english, null, { offered: ['en ltr', 'ar rtl'], speaks: 'en', keeps: 'en' }],
  ['the choice of the dealer', english, 'ar', { offered: ['en ltr', 'ar rtl'], speaks: 'ar', keeps: 'ar' }],
  [
    'no second language but Arabic',
    { ...english, secondary_locale: 'ur', third_locale: 'en' },
    null,
    { offered: ['en ltr', 'ar rtl', 'en undefined'], speaks: 'en', keeps: 'en' },
  ],
  [
    'English for a default without texts',
    { default_locale: 'fr' },
    null,
    { offered: ['ar rtl'], speaks: 'fr', keeps: 'fr' },
  ],
  ['English without a default', {}, null, { offered: ['ar rtl'], speaks: 'en', keeps: undefined }],
])('a tenant speaks %s', async (_, configuration, chosen, expected) => {
  if (chosen)
    await AsyncStorage.setItem('locale', JSON.stringify({ id: chosen, locale: chosen, name: chosen }));
  fakeBackOffice({ [TENANT]: () => answerWith(configuration) });
  const store = newStore();
  const offers: { locale: string; direction?: string }[][] = [];
  store.subscribe(() => offers.push(store.getState().locale.languagePreferences as never));
  await setUpTenant(store);

  expect(store.getState().tenant.tenant?.country?.currency_code).toBe('AED');
  expect({
    offered: offers[0]!.map(({ locale, direction }) => `${locale} ${direction}`),
    speaks: instance.language,
    keeps: JSON.parse((await AsyncStorage.getItem('locale')) ?? '{}').locale,
  }).toEqual(expected);
  expect(instance.t('TabBar.logout')).toBe('Logout');
});

test('the app around it speaks one language for a whole run, whatever another tab has chosen since', async () => {
  ConfigManager.configure({ settings, getLanguage: () => 'en' });
  await AsyncStorage.setItem('locale', JSON.stringify({ locale: 'ar' }));
  fakeBackOffice({ [TENANT]: () => answerWith(english) });
  await setUpTenant(newStore());
  expect(instance.language).toBe('en');
});

test.each<[string, FakeAnswer]>([
  ['a failed answer', { status: 500 }],
  ['an unsuccessful one', { body: { success: false } }],
  ['a tenant without settings', answerWith(undefined)],
])('%s changes nothing, also not the language, and the next sign-on asks again', async (_, answer) => {
  await AsyncStorage.setItem('locale', JSON.stringify({ locale: 'ar' }));
  const store = newStore();
  const office = fakeBackOffice({ [TENANT]: () => answer });
  const before = store.getState();
  await setUpTenant(store);
  expect(store.getState()).toEqual(before);
  expect(instance.language).toBe('ar');
  ensureTenant(store);
  ensureTenant(store);
  await new Promise(setImmediate);
  expect(office.requests).toHaveLength(2);
});

test('after a change of environment the former tenant does not come back', async () => {
  const late = held<FakeAnswer>();
  let environment = '.com';
  ConfigManager.configure({ settings, getQJSiteExtension: async () => environment });
  const office = fakeBackOffice({
    [TENANT]: () => (environment === '.com' ? late.answer : answerWith(english, 'SAR')),
  });
  const store = newStore();
  const first = setUpTenant(store);
  while (!office.requests.length) await new Promise(setImmediate);
  environment = '.staging';
  await setUpTenant(store);
  late.release({ ...answerWith(english), headers: { 'access-token': 'of the former environment' } });
  await first;
  expect(store.getState().tenant.tenant?.country?.currency_code).toBe('SAR');
  expect(SessionHeaders).toEqual({});
});

test('a late answer does not bring back the session of the former dealer', async () => {
  const late = held<FakeAnswer>();
  const office = fakeBackOffice({ [TENANT]: () => late.answer });
  const done = setUpTenant(newStore());
  while (!office.requests.length) await new Promise(setImmediate);
  beginSession('another');
  late.release({ ...answerWith(english), headers: { 'access-token': 'of the former dealer' } });
  await done;
  expect(SessionHeaders).toEqual({});
});
