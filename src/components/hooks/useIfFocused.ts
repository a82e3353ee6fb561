import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { asOwnStep } from './ownStep';

/**
 * Runs a step only while this screen is focused. A response can arrive after the user has left, and navigating then
 * would close or cover a screen that has nothing to do with it.
 */
export function useIfFocused() {
  // React Compiler skips a hook that calls only `use`, and every handler that navigates would be unstable.
  const navigation = useContext(NavigationContext);
  return (step: () => unknown) => {
    if (navigation?.isFocused() ?? true) asOwnStep(step);
  };
}
