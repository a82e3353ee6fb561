import type { AnimationObject } from 'lottie-react-native';
import { lazy, Suspense, type ReactNode } from 'react';
import { View } from 'react-native';

type Props = {
  source?: AnimationObject;
  size: number;
  loop?: boolean;
  /** Shown until it plays. */ still?: ReactNode;
};

const Player = lazy(() =>
  import('@/platform/LottiePlayer').then(({ LottiePlayer }) => ({ default: LottiePlayer })),
);

/** A drawn animation; its player loads when the first one is shown. */
export function LottieAnimation({ source, size, loop, still }: Props) {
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
