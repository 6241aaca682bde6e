import { unlessLate } from '@sellvane/platform/requests/lateAnswers';
import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Coordinate } from '../../Navigation/params';

const DUBAI = { latitude: 25.276987, longitude: 55.296249 };

async function askForLocation() {
  const { granted, canAskAgain } = await getForegroundPermissionsAsync();
  return granted || (canAskAgain && (await requestForegroundPermissionsAsync()).granted);
}

/** The point on the map. It starts at the earlier one; without one, wherever the device turns out to be. */
export function usePin(earlier: Coordinate | undefined) {
  const [start] = useState(earlier ?? DUBAI);
  const [chosen, setChosen] = useState(earlier);
  const [position, setPosition] = useState<Coordinate>();
  const [isGranted, setGranted] = useState(false);

  // A position can take many seconds. Whatever the user has done with the map meanwhile goes first.
  const moves = useRef(0);
  const countMove = () => {
    moves.current += 1;
  };

  const ask = () => askForLocation().then(setGranted, () => {});
  const goToMyLocation = () =>
    void unlessLate(
      // Phones refuse the position while they are still asking the user.
      () => ask().then(() => getCurrentPositionAsync()),
      () => moves.current,
    ).then(
      ({ coords: { latitude, longitude } }) => {
        setPosition({ latitude, longitude });
        setChosen({ latitude, longitude });
      },
      () => {},
    );

  const open = useEffectEvent(() => {
    if (earlier) void ask();
    else goToMyLocation();
  });
  useEffect(() => open(), []);

  return {
    chosen,
    isGranted,
    goToMyLocation,
    map: {
      focus: position ?? start,
      pin: chosen ?? start,
      position,
      showsUser: isGranted,
      onTouch: countMove,
      onPin: ({ latitude, longitude }: Coordinate) => {
        countMove();
        setChosen({ latitude, longitude });
      },
    },
  };
}
