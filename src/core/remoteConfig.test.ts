import { fetchRemoteValues, readRemoteValue } from '#/core/services/remoteConfig';
import {
  getMinSupportedVersionHard,
  getShowSpinPhotographyForm,
  isPaaRedirectionLongForm,
  isSignUpEnabled,
  isWebviewAndroidSoftwareLayerEnabled,
  setDefaultRemoteConfigValues,
  useListingV2,
} from './remoteConfig';

jest.mock('#/core/services/remoteConfig');

const serve = (values: Record<string, string>) =>
  jest.mocked(readRemoteValue).mockImplementation(key => values[key]);

test('without the service every flag has its default', async () => {
  serve({});
  jest.mocked(fetchRemoteValues).mockRejectedValue(new Error('no network'));
  await setDefaultRemoteConfigValues();
  expect([isSignUpEnabled(), isWebviewAndroidSoftwareLayerEnabled(), getMinSupportedVersionHard()]).toEqual([
    'enabled',
    'disabled',
    '',
  ]);
  expect([isPaaRedirectionLongForm(), useListingV2(), getShowSpinPhotographyForm()]).toEqual([
    true,
    false,
    false,
  ]);
});

test('what the service holds is in force, also an empty text', () => {
  serve({
    da_enable_android_layertype: '',
    da_paa_redirection_long_form: 'false',
    da_use_listing_v2: 'TRUE',
    da_show_spin_photography_form: '1',
  });
  expect(isWebviewAndroidSoftwareLayerEnabled()).toBe('');
  expect([isPaaRedirectionLongForm(), useListingV2(), getShowSpinPhotographyForm()]).toEqual([
    false,
    true,
    true,
  ]);
});
