import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Suspense, type ComponentType } from 'react';

export type AuctionScreen = ComponentType<NativeStackScreenProps<ParamListBase>>;

/** Makes a screen of one that is loaded when it is first shown; until then it is empty. */
export function withSuspense(Screen: AuctionScreen): AuctionScreen {
  return function LazyScreen(props) {
    return (
      <Suspense fallback={null}>
        <Screen {...props} />
      </Suspense>
    );
  };
}
