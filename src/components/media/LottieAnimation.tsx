import type { AnimationObject } from 'lottie-react-native';
import { lazy, Suspense, type ReactNode } from 'react';
import { View } from 'react-native';

type Props = {
  source?: AnimationObject;
  size: number;
  loop?: boolean;
  /** The fallback while the player loads. */ still?: ReactNode;
};

const Player = lazy(() =>
  import('@/platform/ui/LottiePlayer').then(({ LottiePlayer }) => ({ default: LottiePlayer })),
);

/** Plays a Lottie animation; the player loads on first use. */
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
