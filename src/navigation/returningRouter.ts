import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/** Makes `navigate` pop back to a screen that is already in the stack instead of pushing it again. */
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
