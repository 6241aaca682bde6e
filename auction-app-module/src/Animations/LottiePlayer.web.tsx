import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LottiePlayerProps } from './LottiePlayer';

export function LottiePlayer({ source }: LottiePlayerProps) {
  const frame = useRef<View>(null);

  useEffect(() => {
    const animation = lottie.loadAnimation({
      container: frame.current as unknown as Element,
      renderer: 'svg',
      // The player writes into what it is given.
      animationData: structuredClone(source),
      rendererSettings: { preserveAspectRatio: 'xMidYMid slice' },
    });
    return () => animation.destroy();
  }, [source]);

  return <View ref={frame} style={{ width: '100%', height: '100%' }} />;
}
