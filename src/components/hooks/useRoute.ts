import { useNavigation as useNavigationHandle, useRoute } from '@react-navigation/native';
import type { NavigatorName, ScreenName, ScreenParams } from '@/services/NavigationService';

/** The params that the opener of this screen passed; an absent record reads as an empty one. */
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
  goBack(): void;
  canGoBack(): boolean;
  /** Changes this screen's own params, which the header reads too. */
  setParams(params: object): void;
  isFocused(): boolean;
  addListener(event: 'focus' | 'blur' | 'beforeRemove', listener: () => void): () => void;
};

/** Moves inside the navigator that this screen belongs to; `NavigationService` leads out of it. */
export function useStack<Navigator extends NavigatorName>(_navigator: Navigator) {
  return useNavigationHandle() as unknown as StackHandle<Navigator>;
}
