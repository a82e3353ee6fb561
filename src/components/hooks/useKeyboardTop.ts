import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** The keyboard's upper edge in the window; undefined while it is hidden. */
export function useKeyboardTop() {
  const [top, setTop] = useState(() => (Keyboard.isVisible() ? Keyboard.metrics()?.screenY : undefined));
  useEffect(() => {
    // Only iOS sends the "will" events. The coordinates of Android's hide event are not the keyboard's.
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        setTop(event.endCoordinates.screenY);
      }),
      Keyboard.addListener('keyboardWillHide', () => setTop(undefined)),
      Keyboard.addListener('keyboardDidShow', (event) => setTop(event.endCoordinates.screenY)),
      Keyboard.addListener('keyboardDidHide', () => setTop(undefined)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  // iOS reports 0 under "Prefer Cross-Fade Transitions".
  return top || undefined;
}
