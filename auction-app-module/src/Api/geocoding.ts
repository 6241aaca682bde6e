import { listOf, number, record, text } from '@sellvane/platform/readers';
import { performPublicRequest } from '../Client/performRequest';
import { ConfigManager } from '../Config/ConfigManager';
import { field, recordOf } from './callBackOffice';

/** `center`: longitude, then latitude. */
const readPlaces = field(
  'features',
  listOf(record({ place_name: text, center: listOf(number) }, 'place_name')),
);

/** The place at a point; nothing where there is none. The service is not ours, so no token is sent to it. */
export async function getLocationFromLatLong(latitude: number, longitude: number) {
  const { origin, token } = ConfigManager.geocoding;
  const answer = await performPublicRequest(
    `${origin}/geocoding/v5/mapbox.places/${longitude},${latitude}.json?access_token=${encodeURIComponent(token)}&autocomplete=true`,
  );
  return recordOf(answer, readPlaces).at(0);
}
