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

  // A position can take many seconds. Whoever reaches for the pin meanwhile has decided. Whoever only looks around on the map
  // stays there too, unless they have asked for their location.
  const awaited = useRef<'unasked' | 'asked'>(undefined);
  const stopWaiting = () => {
    awaited.current = undefined;
  };

  const ask = () => askForLocation().then(setGranted, () => {});
  const findDevice = (by: 'unasked' | 'asked') => {
    awaited.current = by;
    // Phones refuse the position while they are still asking the user.
    void ask()
      .then(() => getCurrentPositionAsync())
      .then(
        ({ coords: { latitude, longitude } }) => {
          if (!awaited.current) return;
          stopWaiting();
          setPosition({ latitude, longitude });
          setChosen({ latitude, longitude });
        },
        () => {},
      );
  };

  const open = useEffectEvent(() => {
    if (earlier) void ask();
    else findDevice('unasked');
  });
  useEffect(() => open(), []);

  return {
    chosen,
    isGranted,
    goToMyLocation: () => findDevice('asked'),
    map: {
      focus: position ?? start,
      pin: chosen ?? start,
      position,
      showsUser: isGranted,
      onTouch: () => {
        if (awaited.current === 'unasked') stopWaiting();
      },
      onDragStart: stopWaiting,
      onPin: ({ latitude, longitude }: Coordinate) => {
        stopWaiting();
        setChosen({ latitude, longitude });
      },
    },
  };
}
