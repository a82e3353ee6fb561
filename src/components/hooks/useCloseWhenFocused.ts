import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useContext } from 'react';
import { asOwnStep } from './ownStep';

type Handle = NavigationProp<ParamListBase>;

/** A tab is covered together with the screen that it is a part of. */
function screenOf(navigation: Handle): Handle {
  const parent = navigation.getState()?.type === 'tab' ? navigation.getParent() : undefined;
  return parent ? screenOf(parent) : navigation;
}

/**
 * Like `useIfFocused`, for a step that closes this screen. If the screen is only covered, such as by a picker or
 * the offline screen, the step runs once it is uncovered: a saved form that stayed open would be sent again.
 */
export function useCloseWhenFocused() {
  const navigation = useContext(NavigationContext);
  return (close: () => unknown) => {
    if (!navigation || navigation.isFocused()) return asOwnStep(close);
    const screen = screenOf(navigation);
    // Tabs and drawer screens stay mounted after they are left, and must not close on the next visit.
    if (screen.isFocused() || screen.getState()?.type !== 'stack') return;
    const stop = screen.addListener('focus', () => {
      stop();
      if (navigation.isFocused()) asOwnStep(close);
    });
  };
}
