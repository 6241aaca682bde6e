import { Box } from '#/components/kit';
import { isDrawnByBrowser, isIOS } from '@sellvane/platform/device';

// Each platform stands a view in a line of text at another height. What a browser moves, it also draws where the line is cut off.
const lift = isDrawnByBrowser ? { mb: 3 } : { transform: [{ translateY: isIOS ? -4 : -5 }] };

/** Between the words of a car's name. */
export function Dot() {
  return <Box testID="dot-icon" w="$1" h="$1" mx="$1" borderRadius="$xs" bg="$grey1000" {...lift} />;
}
