import { type Dispatch, useEffect } from 'react';
import { getLocationFromLatLong } from '../../Api/geocoding';
import type { BOOK_CAR } from '../../Constants/RouteNames';
import { type Coordinate, useParams } from '../../Navigation/params';
import type { FormChange } from './bookingForm';

/** Takes the point that the map hands back, and looks its address up: once for each point. */
export function usePinnedAddress(pin: Coordinate | undefined, change: Dispatch<FormChange>) {
  const handedBack = useParams<typeof BOOK_CAR>().locationCoOrdinates?.coordinate;
  useEffect(() => {
    if (handedBack) change({ type: 'pinned', pin: handedBack });
  }, [handedBack, change]);

  useEffect(() => {
    if (!pin) return;
    getLocationFromLatLong(pin.latitude, pin.longitude).then(
      place => {
        if (!place) return;
        const [longitude, latitude] = place.center ?? [];
        const centre =
          longitude === undefined || latitude === undefined ? undefined : { latitude, longitude };
        change({ type: 'placeFound', pin, address: place.place_name, centre });
      },
      // The address can be typed as well.
      () => {},
    );
  }, [pin, change]);
}
