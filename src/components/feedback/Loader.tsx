import { Image } from 'expo-image';
import { lazy, Suspense } from 'react';
import { IMG_LOADER_ZEMTAK } from '@/theme';
import { system } from '@/platform/system';

type Props = { size?: number };

const Playing = lazy(async () => {
  const [{ LottiePlayer }, { LOTTIE_LOADER_ZEMTAK }] = await Promise.all([
    import('@/platform/ui/LottiePlayer'),
    import('@/assets/loader'),
  ]);
  return { default: ({ size = 96 }: Props) => <LottiePlayer source={LOTTIE_LOADER_ZEMTAK} size={size} /> };
});

/** The branded loading animation; a still image on iOS. */
export function Loader({ size = 96 }: Props) {
  const still = <Image source={IMG_LOADER_ZEMTAK} style={{ width: size, height: size }} />;
  return system === 'ios' ? (
    still
  ) : (
    <Suspense fallback={still}>
      <Playing size={size} />
    </Suspense>
  );
}
