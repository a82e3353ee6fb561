import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '@/platform/animation';
import { useAnimatedValue } from './useAnimatedValue';

/** Keeps a component mounted until its exit animation ends. `progress` goes from 0 to 1 and back. */
export function usePresence(isVisible: boolean, comes = 250, goes = 200) {
  const [isDrawn, setDrawn] = useState(isVisible);
  const progress = useAnimatedValue(0);
  if (isVisible && !isDrawn) setDrawn(true);
  useEffect(() => {
    // Screens hold many closed dialogs; none of them should run an animation when it mounts.
    if (!isDrawn) return undefined;
    const fade = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: isVisible ? comes : goes,
      useNativeDriver: nativeDriver,
    });
    fade.start(({ finished }) => {
      if (finished && !isVisible) setDrawn(false);
    });
    return () => fade.stop();
  }, [isDrawn, isVisible, comes, goes, progress]);
  return { isDrawn: isDrawn || isVisible, progress };
}
