import * as ScreenOrientation from 'expo-screen-orientation';
import * as SplashScreen from 'expo-splash-screen';

// Without this the system takes the launch picture away before there is anything to see.
SplashScreen.preventAutoHideAsync().catch(() => undefined);

export const hideSplash = () => SplashScreen.hideAsync().catch(() => undefined);

export function lockOrientation(to: 'landscape' | 'portrait') {
  const lock =
    to === 'landscape'
      ? ScreenOrientation.OrientationLock.LANDSCAPE
      : ScreenOrientation.OrientationLock.PORTRAIT_UP;
  ScreenOrientation.lockAsync(lock).catch(() => undefined);
}

/** Whether a text that was drawn before its font had come is drawn again with it. */
export const swapsFonts: boolean = false;
