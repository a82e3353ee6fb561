import * as ScreenOrientation from 'expo-screen-orientation';
import * as SplashScreen from 'expo-splash-screen';

// Otherwise the splash screen hides before the first screen has rendered.
SplashScreen.preventAutoHideAsync().catch(() => undefined);

export const hideSplash = () => SplashScreen.hideAsync().catch(() => undefined);

export function lockOrientation(to: 'landscape' | 'portrait') {
  const lock =
    to === 'landscape'
      ? ScreenOrientation.OrientationLock.LANDSCAPE
      : ScreenOrientation.OrientationLock.PORTRAIT_UP;
  ScreenOrientation.lockAsync(lock).catch(() => undefined);
}

/** Whether text rendered before its font has loaded is redrawn with that font. */
export const swapsFonts: boolean = false;
