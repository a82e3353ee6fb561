import { useNavigation as useNavigationHandle, useRoute } from '@react-navigation/native';
import type { NavigatorName, ScreenName, ScreenParams } from '@/services/NavigationService';
import { goBackOnce } from './goBackOnce';
import { useCloseWhenFocused } from './useCloseWhenFocused';
import { useIfFocused } from './useIfFocused';

/** This screen's typed route params, or an empty object. The arguments only select the type. */
export function useParams<Navigator extends NavigatorName, Screen extends ScreenName<Navigator>>(
  _navigator: Navigator,
  _screen: Screen,
): NonNullable<ScreenParams<Navigator, Screen>> {
  return (useRoute().params ?? {}) as NonNullable<ScreenParams<Navigator, Screen>>;
}

type Move<Navigator extends NavigatorName> = <Screen extends ScreenName<Navigator>>(
  screen: Screen,
  ...params: undefined extends ScreenParams<Navigator, Screen>
    ? [params?: ScreenParams<Navigator, Screen>]
    : [params: ScreenParams<Navigator, Screen>]
) => void;

type StackHandle<Navigator extends NavigatorName> = {
  navigate: Move<Navigator>;
  push: Move<Navigator>;
  replace: Move<Navigator>;
  /** Returns to a screen that is open below, or else replaces this one with it. */
  popTo: Move<Navigator>;
  goBack(): void;
  canGoBack(): boolean;
  /** Changes this screen's own params, which the header reads too. */
  setParams(params: object): void;
  isFocused(): boolean;
  addListener(event: 'focus' | 'blur' | 'beforeRemove', listener: () => void): () => void;
};

/** Closes this screen. Waits while it is covered, and does nothing once the user has left it. */
export function useGoBack() {
  const navigation = useNavigationHandle();
  const closeWhenFocused = useCloseWhenFocused();
  return () => closeWhenFocused(() => goBackOnce(navigation));
}

/**
 * Typed navigation within this screen's navigator; use `NavigationService` to leave it. Only a focused screen
 * navigates, so these are safe to call after an `await`.
 */
export function useStack<Navigator extends NavigatorName>(_navigator: Navigator): StackHandle<Navigator> {
  const navigation = useNavigationHandle() as unknown as StackHandle<Navigator>;
  const ifFocused = useIfFocused();
  const closeWhenFocused = useCloseWhenFocused();
  return {
    ...navigation,
    navigate: (screen, ...params) => ifFocused(() => navigation.navigate(screen, ...params)),
    push: (screen, ...params) => ifFocused(() => navigation.push(screen, ...params)),
    replace: (screen, ...params) => closeWhenFocused(() => navigation.replace(screen, ...params)),
    popTo: (screen, ...params) => closeWhenFocused(() => navigation.popTo(screen, ...params)),
    goBack: useGoBack(),
  };
}
