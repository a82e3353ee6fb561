import { BackHandler } from 'react-native';

/** Hears the back key. The last to listen is asked first; true ends the matter. */
export function onBackKey(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
