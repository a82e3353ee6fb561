import type { AnimationObject } from 'lottie-react-native';
import { lazy, Suspense } from 'react';
import { View } from 'react-native';

type Props = {
  source?: AnimationObject;
  size: number;
  loop?: boolean;
};

const Player = lazy(() =>
  import('@/platform/ui/LottiePlayer').then(({ LottiePlayer }) => ({ default: LottiePlayer })),
);

/** Plays a Lottie animation; the player loads on first use. */
export function LottieAnimation({ source, size, loop }: Props) {
  return (
    <View style={{ width: size, height: size }}>
      {source && (
        <Suspense>
          <Player source={source} size={size} loop={loop} />
        </Suspense>
      )}
    </View>
  );
}
