import type { ComponentType } from 'react';
import { Center, Heading } from '#/components/kit';
import { SCREENS, type ScreenKey } from '#/core/routes';
import { useFormatMessage } from '#/core/texts';

/**
 * The screens that are still to be built: each stands for its title. What is listed here is missing from the app,
 * and nothing else is.
 */
const missing = ['ListingPAA', 'SelectCity', 'CotdBooking'] as const satisfies readonly ScreenKey[];

export const standIns = Object.fromEntries(missing.map(screen => [screen, standIn(screen)])) as Record<
  (typeof missing)[number],
  ComponentType
>;

function standIn(screen: ScreenKey): ComponentType {
  return function StandIn() {
    const formatMessage = useFormatMessage();
    return (
      <Center flex={1} bg="$white" p="$4">
        <Heading testID={`stand-in-${SCREENS[screen]}`}>{formatMessage(SCREENS[screen])}</Heading>
      </Center>
    );
  };
}
