import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { asOwnStep } from './ownStep';

/**
 * Like `useIfFocused`, for a step that closes this screen. If the screen is only covered, such as by a picker or
 * the offline screen, the step runs once it is uncovered: a saved form that stayed open would be sent again.
 */
export function useCloseWhenFocused() {
  const navigation = useContext(NavigationContext);
  return (close: () => unknown) => {
    if (!navigation || navigation.isFocused()) asOwnStep(close);
    // Tabs and drawer screens stay mounted after they are left, and must not close on the next visit.
    else if (navigation.getState()?.type === 'stack') {
      const stop = navigation.addListener('focus', () => {
        stop();
        if (navigation.isFocused()) asOwnStep(close);
      });
    }
  };
}
