/*
 * Draws a row of dots that follows the carousel's shared progress value. Each dot works out its
 * own scale and colour in an animated style, so the row moves with the finger without rendering
 * again.
 */
import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { HStack, tokens } from '#/components/kit';
import { colors } from '#/core/palette';
import type { Slide } from './Carousel';

const SIZE = tokens.space[2];
const idle = colors.grey[200];
const current = colors.primary[600];

interface CarouselIndicatorsProps {
  data: readonly Slide[];
  progress: SharedValue<number>;
}

/** A dot for each slide; the nearer a slide, the larger and redder its dot. */
export function CarouselIndicators({ data, progress }: CarouselIndicatorsProps) {
  return (
    <HStack justifyContent="center" gap="$3" aria-hidden>
      {data.map(({ title }, page) => (
        <Dot key={title} page={page} progress={progress} />
      ))}
    </HStack>
  );
}

function Dot({ page, progress }: { page: number; progress: SharedValue<number> }) {
  const nearness = useAnimatedStyle(() => {
    // A dot reacts only within one page of its own. At progress 1.5, dots 1 and 2 both have scale
    // 1.25, halfway between 1 and 1.5, while dot 0 is clamped to 1.
    const around = [page - 1, page, page + 1];
    const at = progress.get();
    return {
      transform: [{ scale: interpolate(at, around, [1, 1.5, 1], 'clamp') }],
      backgroundColor: interpolateColor(at, around, [idle, current, idle]),
    };
  });
  return (
    <Animated.View
      testID={`onboarding-dot-${page}`}
      style={[{ width: SIZE, height: SIZE, borderRadius: SIZE / 2 }, nearness]}
    />
  );
}
