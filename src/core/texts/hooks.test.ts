import { renderHook } from '@testing-library/react-native';
import * as React from 'react';
import type * as Texts from './hooks';

const mirror = { forceLayoutDirection: jest.fn(), restartApp: jest.fn() };
const storage = { getLanguagePreference: jest.fn(), setLanguagePreference: jest.fn() };
const trackEvent = jest.fn();

/** The direction is read when the modules load, so each run needs them anew. */
function startRun(isRTL: boolean) {
  jest.resetModules();
  // But for React, which must stay the one that draws the hook.
  jest.doMock('react', () => React);
  jest.doMock('@sellvane/platform/mirror', () => ({ ...mirror, isRTL }));
  jest.doMock('#/core/storage', () => storage);
  jest.doMock('#/core/analytics', () => ({
    ...jest.requireActual('#/core/analytics/events'),
    trackEvent,
  }));
  const { useLanguage } = require('./hooks') as typeof Texts;
  return renderHook(() => useLanguage()).result.current;
}

beforeEach(() => jest.clearAllMocks());

it.each([
  { stored: undefined, isRTL: false, language: 'en', forced: [] },
  { stored: undefined, isRTL: true, language: 'en', forced: [[false]] },
  { stored: 'ar', isRTL: true, language: 'ar', forced: [] },
  { stored: 'ar', isRTL: false, language: 'ar', forced: [[true]] },
  { stored: 'en', isRTL: true, language: 'en', forced: [[false]] },
])('starts with $stored stored and right to left $isRTL', async ({ stored, isRTL, language, forced }) => {
  storage.getLanguagePreference.mockReturnValue(stored);
  const { lang, setDefaultLang } = startRun(isRTL);

  expect(await setDefaultLang()).toBe(language);
  expect(lang).toBe(isRTL ? 'ar' : 'en');
  expect(mirror.forceLayoutDirection.mock.calls).toEqual(forced);
  expect(storage.setLanguagePreference).not.toHaveBeenCalled();
  expect(mirror.restartApp).not.toHaveBeenCalled();
});

it('stores the new language, turns the layout and restarts', async () => {
  await startRun(false).changeLang('ar');

  expect(trackEvent).toHaveBeenCalledWith(
    'EVENT_NAME_CHANGE_LANGUAGE',
    { pagetype: 'my_account', pagegroup: 'account_settings', language: 'ar' },
    'CHANGE_LANG_EXCEPTION',
  );
  expect(storage.setLanguagePreference).toHaveBeenCalledWith('ar');
  expect(mirror.forceLayoutDirection).toHaveBeenCalledWith(true);
  expect(mirror.restartApp).toHaveBeenCalledTimes(1);
});

it('restarts for the running language only when forced', async () => {
  const { changeLang } = startRun(false);

  await changeLang('en', false);
  expect(trackEvent).not.toHaveBeenCalled();
  expect(mirror.restartApp).not.toHaveBeenCalled();

  await changeLang('en');
  expect(mirror.forceLayoutDirection).toHaveBeenCalledWith(false);
  expect(mirror.restartApp).toHaveBeenCalledTimes(1);
});

it('keeps the running language when the choice cannot be stored', async () => {
  storage.setLanguagePreference.mockImplementationOnce(() => {
    throw new Error('disk full');
  });
  await expect(startRun(false).changeLang('ar')).rejects.toThrow('disk full');
  expect(mirror.forceLayoutDirection).not.toHaveBeenCalled();
  expect(mirror.restartApp).not.toHaveBeenCalled();
});
