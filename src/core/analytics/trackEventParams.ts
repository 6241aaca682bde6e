import { isRTL } from '@sellvane/platform/mirror';
import { Platform } from 'react-native';
import type { DealerInfo } from '#/core/storage';

export type EventParams = Record<string, string | string[] | number | boolean | null | undefined>;

/** What every event carries. */
interface CommonParams {
  platform_type: 'dealer_app';
  platform_version: string;
  agency_id?: string;
  agency_name?: string;
  language: string;
}

export type TrackEventParams = { [Name in keyof CommonParams]: EventParams[string] } & EventParams;

/** What the caller gives takes the place of a common parameter of the same name. */
export function trackEventParams(dealer: DealerInfo | undefined, own: EventParams): TrackEventParams {
  const { id, name } = dealer?.agent ?? {};
  const common: CommonParams = {
    platform_type: 'dealer_app',
    platform_version: String(Platform.Version),
    ...(id && name && { agency_id: String(id), agency_name: name }),
    language: isRTL ? 'ar' : 'en',
  };
  return { ...common, ...own };
}
