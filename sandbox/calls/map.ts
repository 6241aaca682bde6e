/*
 * Answers place lookups and map tiles from the sandbox's own drawings and places.
 */
import { svgAnswer } from '../http/answer';
import { route } from '../http/route';
import { drawTile } from '../map/drawTile';
import { placeAt } from '../map/places';

/** The outside services behind the delivery map. They know nothing of sessions. */
export const mapCalls = [
  route('GET', '/geocoding/v5/mapbox.places/{longitude},{latitude}.json', ({ params }) => {
    // The path puts longitude before latitude; passing them by name keeps the two from being
    // swapped.
    const place = placeAt({ latitude: Number(params.latitude), longitude: Number(params.longitude) });
    // Where no place is found, the list of features is empty rather than the call failing.
    return { features: place ? [place] : [] };
  }),

  route('GET', '/map-tiles/{zoom}/{x}/{y}', ({ params }) =>
    svgAnswer(drawTile(Number(params.zoom), Number(params.x), Number(params.y))),
  ),
];
