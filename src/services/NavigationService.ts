import {
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

type Routes = Record<string, object | undefined>;

/** The params of every screen by navigator; the route tables fill it in. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface Navigators {}

/** The screens that stand in the root stack itself, outside any navigator. */
export type RootScreen = 'INTRO_SCREEN' | 'CSAT_SCREEN' | 'NETPROMOTOR_SCREEN' | 'NO_INTERNET_SCREEN';

export type NavigatorName = keyof Navigators;
export type ScreenName<Navigator extends NavigatorName> = keyof Navigators[Navigator] & string;
export type ScreenParams<
  Navigator extends NavigatorName,
  Screen extends ScreenName<Navigator>,
> = Navigators[Navigator][Screen];

/** A screen of a navigator with its params. */
export type Target<
  Navigator extends NavigatorName = NavigatorName,
  Screen extends ScreenName<Navigator> = ScreenName<Navigator>,
> =
  undefined extends ScreenParams<Navigator, Screen>
    ? { screen: Screen; params?: ScreenParams<Navigator, Screen> }
    : { screen: Screen; params: ScreenParams<Navigator, Screen> };

type Handle = {
  navigate<Navigator extends NavigatorName, Screen extends ScreenName<Navigator>>(
    navigator: Navigator,
    target?: Target<Navigator, Screen>,
  ): void;
  navigate(screen: RootScreen): void;
  goBack(): void;
  canGoBack(): boolean;
  reset(state: PartialState<NavigationState> | NavigationState): void;
  dispatch(action: { type: string; payload?: object; source?: string; target?: string }): void;
  getCurrentRoute(): { key: string; name: string; params?: object } | undefined;
  getRootState(): NavigationState | undefined;
  isReady(): boolean;
};

export const navigationRef = createNavigationContainerRef<Routes>();

/**
 * Switches between the screens of the focused drawer directly. Going through the root would change the params of the
 * drawer's route, and with them a context that re-renders the tab bar of every screen opened so far.
 */
function navigate(name: string, target?: { screen?: string; params?: object }) {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const focused = root?.routes[root.index];
  if (focused?.name === name && focused.state?.type === 'drawer' && target?.screen) {
    const payload = { name: target.screen, params: target.params };
    navigationRef.dispatch({ type: 'NAVIGATE', payload, target: focused.state.key });
  } else navigationRef.navigate(name, target);
}

/** Moves between screens from anywhere, also from code that belongs to no screen. */
export const NavigationService = Object.assign(Object.create(navigationRef), { navigate }) as Handle;

/** Makes one screen the whole history, so that nothing leads back. */
export function restartAt<Navigator extends NavigatorName, Screen extends ScreenName<Navigator>>(
  navigator: Navigator,
  target?: Target<Navigator, Screen>,
  options: { animationDisabled?: boolean } = { animationDisabled: true },
) {
  NavigationService.reset({ index: 0, routes: [{ name: navigator, params: { ...target, ...options } }] });
}

/** Takes a step that may fall due while the app is still starting, as soon as there are screens. */
export function whenReady(step: () => void) {
  if (NavigationService.isReady()) return step();
  const stop = navigationRef.addListener('ready', () => {
    stop();
    step();
  });
}

/** Tells a mounted list to read its rows again, without navigating to it. */
export function reloadList(screen: string, params?: object) {
  function visit(state?: NavigationState | PartialState<NavigationState>) {
    for (const route of state?.routes ?? []) {
      if (route.name !== screen) visit(route.state);
      else {
        const payload = { params: { ...params, reload: true } };
        NavigationService.dispatch({ type: 'SET_PARAMS', payload, source: route.key, target: state?.key });
      }
    }
  }
  visit(NavigationService.getRootState());
}
