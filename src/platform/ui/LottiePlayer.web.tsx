import lottie from 'lottie-web/build/player/lottie_light';
import type { AnimationObject } from 'lottie-react-native';
import { useEffect, useRef } from 'react';

type Props = { source: AnimationObject; size: number; loop?: boolean };

export function LottiePlayer({ source, size, loop = true }: Props) {
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!box.current) return undefined;
    // Lottie mutates the animation data.
    const animationData = structuredClone(source);
    const player = lottie.loadAnimation({ container: box.current, animationData, loop, renderer: 'svg' });
    return () => player.destroy();
  }, [source, loop]);
  return <div ref={box} aria-hidden style={{ width: size, height: size }} />;
}
