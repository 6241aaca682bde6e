/*
 * Writes make, model and trim as one text with dots between them, followed by the performance
 * arrow. The arrow takes the listing's own rating first and the caller's when the listing has none
 * or an empty one.
 */
import { PerformanceArrowIcon } from '#/components/icons/PerformanceArrowIcon';
import { HStack, Text } from '#/components/kit';
import type { CardProps } from './CardFrame';

type MakeModelTrimProps = Pick<CardProps, 'listing' | 'isDetailPage' | 'visibilityData'>;

const DOT = ' • ';

/** Which car it is, and how its ad does. */
export function MakeModelTrim({ listing, isDetailPage, visibilityData }: MakeModelTrimProps) {
  const { make, model, trim } = listing;
  // Missing and empty parts drop out here, so a car without a trim gets a test ID of make and
  // model joined by one full stop, and a label of the same two with a space. The visible dots do
  // not come from this array: each depends on the part that follows it.
  const names = [make, model, trim].filter(Boolean);
  return (
    <HStack testID="make-model-trim" alignItems="center" gap="$1">
      <Text
        testID={names.join('.')}
        // Without the dots, which would be read out.
        accessibilityLabel={names.join(' ')}
        numberOfLines={isDetailPage ? 2 : 1}
        flexShrink={1}
        fontFamily="$heading"
        variant="paragraph"
      >
        <Text testID="make" fontFamily="$heading">
          {make}
        </Text>
        {model ? DOT : null}
        <Text testID="model" fontFamily="$heading">
          {model}
        </Text>
        {trim ? (
          <>
            {DOT}
            <Text testID="trim" fontFamily="$heading">
              {trim}
            </Text>
          </>
        ) : null}
      </Text>
      <PerformanceArrowIcon rating={listing.visibilityData?.rating || visibilityData?.rating} />
    </HStack>
  );
}
