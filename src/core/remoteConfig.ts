import { createListeners } from '@sellvane/platform/createListeners';
import { useSyncExternalStore } from 'react';
import { fetchRemoteValues, readRemoteValue } from '#/core/services/remoteConfig';

const DEFAULTS = {
  new_leads_feature: 'enabled',
  da_sign_up_feature: 'enabled',
  da_listing_product_history_feature: 'enabled',
  da_enable_android_layertype: 'disabled',
  da_paa_redirection_long_form: true,
  da_use_listing_v2: false,
  da_soft_min_supported_app_version: '',
  da_hard_min_supported_app_version: '',
  da_show_spin_photography_form: false,
};

type Key = keyof typeof DEFAULTS;

const listeners = createListeners();

/** Fetches the flags. Without an answer the values of an earlier run stay in force, or else the defaults. */
export async function setDefaultRemoteConfigValues() {
  await fetchRemoteValues(DEFAULTS).catch(() => {});
  listeners.notify();
}

/** For the first screens, which are drawn before the flags have come: `useRemoteValue(isSignUpEnabled)`. */
export const useRemoteValue = <Value extends string | boolean>(read: () => Value) =>
  useSyncExternalStore(listeners.subscribe, read, read);

const text = (key: Key) => readRemoteValue(key) ?? String(DEFAULTS[key]);

/** The service's console lets people write a true value in several ways. */
const flag = (key: Key) => /^(true|1|t|yes|y|on)$/i.test(text(key));

/** "enabled" shows the leaderboard in place of the performance overview. */
export const isNewLeadsFeatureEnabled = () => text('new_leads_feature');
/** "enabled" shows the link to the sign-up. */
export const isSignUpEnabled = () => text('da_sign_up_feature');
/** "enabled" shows the product history of a listing in place of its credit consumption. */
export const isProductHistoryEnabled = () => text('da_listing_product_history_feature');
/** Anything but "disabled" draws web views on a software layer on Android. */
export const isWebviewAndroidSoftwareLayerEnabled = () => text('da_enable_android_layertype');
/** Leaves out the vehicle number when a used car is placed. */
export const isPaaRedirectionLongForm = () => flag('da_paa_redirection_long_form');
/** Reads the listings from their newer address. Not a hook, in spite of its name. */
export const useListingV2 = () => flag('da_use_listing_v2');
/** Below it an update is offered; empty for none. */
export const getMinSupportedVersionSoft = () => text('da_soft_min_supported_app_version');
/** Below it an update is demanded; empty for none. */
export const getMinSupportedVersionHard = () => text('da_hard_min_supported_app_version');
/** Shows the booking of photographers on the Account tab. */
export const getShowSpinPhotographyForm = () => flag('da_show_spin_photography_form');
