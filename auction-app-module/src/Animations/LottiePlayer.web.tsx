import lottie, { type AnimationItem } from 'lottie-web/build/player/lottie_light';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LottiePlayerProps } from './LottiePlayer';

export function LottiePlayer({ source }: LottiePlayerProps) {
  const frame = useRef<View>(null);
  const player = useRef<AnimationItem>(null);

  useEffect(() => {
    const animation = lottie.loadAnimation({
      container: frame.current as unknown as Element,
      renderer: 'svg',
      // The player writes into what it is given.
      animationData: structuredClone(source),
      rendererSettings: { preserveAspectRatio: 'xMidYMid slice' },
    });
    player.current = animation;
    return () => animation.destroy();
  }, [source]);

  // Also undone when the screen around is hidden: nobody sees it play then, and it would slow down what is shown.
  useLayoutEffect(() => {
    player.current?.play();
    return () => player.current?.pause();
  }, []);

  return <View ref={frame} style={{ width: '100%', height: '100%' }} />;
}
