import {
  createNavigationContainerRef,
  StackActions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

type Routes = Record<string, object | undefined>;

/** Params of every screen, by navigator. The route tables extend this interface by declaration merging. */
export interface Navigators {}

/** Screens of the root stack that are in no nested navigator. */
export type RootScreen = 'INTRO_SCREEN' | 'CSAT_SCREEN' | 'NETPROMOTOR_SCREEN' | 'NO_INTERNET_SCREEN';

export type NavigatorName = keyof Navigators;
export type ScreenName<Navigator extends NavigatorName> = keyof Navigators[Navigator] & string;
export type ScreenParams<
  Navigator extends NavigatorName,
  Screen extends ScreenName<Navigator>,
> = Navigators[Navigator][Screen];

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
  /** Unlike `navigate`, leaves all open screens below, with what was typed there. */
  push<Navigator extends NavigatorName, Screen extends ScreenName<Navigator>>(
    navigator: Navigator,
    target: Target<Navigator, Screen>,
  ): void;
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

const push = (name: string, target: object) => navigationRef.dispatch(StackActions.push(name, target));

/** Navigates from anywhere, including code outside components. */
export const NavigationService = Object.assign(Object.create(navigationRef), { navigate, push }) as Handle;

/** Resets the history to one screen, so that the user can't go back. */
export function restartAt<Navigator extends NavigatorName, Screen extends ScreenName<Navigator>>(
  navigator: Navigator,
  target?: Target<Navigator, Screen>,
  options: { animationDisabled?: boolean } = { animationDisabled: true },
) {
  NavigationService.reset({ index: 0, routes: [{ name: navigator, params: { ...target, ...options } }] });
}

/** Runs `step` once the navigation container is ready, which it may not be during start-up. */
export function whenReady(step: () => void) {
  if (NavigationService.isReady()) return step();
  const stop = navigationRef.addListener('ready', () => {
    stop();
    step();
  });
}
