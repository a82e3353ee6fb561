import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/** `navigate` leads back to a screen that is still open further down, in place of opening it a second time. */
export const returningRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
      options,
    ),
});
