import type { AnimationObject } from 'lottie-react-native';
import { lazy, Suspense, type ReactNode } from 'react';
import { View } from 'react-native';

type Props = {
  source?: AnimationObject;
  size: number;
  loop?: boolean;
  /** Shown until it plays. */ still?: ReactNode;
};

const Player = lazy(() => import('@/platform/Motion').then(({ Motion: Loaded }) => ({ default: Loaded })));

/** A drawn animation; its player loads when the first one is shown. */
export function Motion({ source, size, loop, still }: Props) {
  return (
    <View style={{ width: size, height: size }}>
      {source && (
        <Suspense fallback={still}>
          <Player source={source} size={size} loop={loop} />
        </Suspense>
      )}
    </View>
  );
}
