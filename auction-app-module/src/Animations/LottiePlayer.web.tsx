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
      // The player changes the record that it is given.
      animationData: structuredClone(source),
      rendererSettings: { preserveAspectRatio: 'xMidYMid slice' },
    });
    // Only the frames that the animation holds. The player would compute others for each refresh of the screen.
    animation.setSubframe(false);
    player.current = animation;
    return () => animation.destroy();
  }, [source]);

  // It plays only while somebody sees it: not beyond the edge, and not when the screen around is hidden.
  useLayoutEffect(() => {
    const watcher = new IntersectionObserver(entries => {
      if (entries.at(-1)!.isIntersecting) player.current?.play();
      else player.current?.pause();
    });
    watcher.observe(frame.current as unknown as Element);
    return () => {
      watcher.disconnect();
      player.current?.pause();
    };
  }, []);

  return <View ref={frame} style={{ width: '100%', height: '100%' }} />;
}
