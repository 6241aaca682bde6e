import LottieView from 'lottie-react-native';

export interface LottiePlayerProps {
  /** An animation in the Lottie format. */
  source: object;
}

/** Plays an animation over and over. It covers the area of its parent; what does not fit is cut off at the edges. */
export function LottiePlayer({ source }: LottiePlayerProps) {
  return (
    <LottieView
      source={source as React.ComponentProps<typeof LottieView>['source']}
      autoPlay
      loop
      resizeMode="cover"
      style={{ width: '100%', height: '100%' }}
    />
  );
}
