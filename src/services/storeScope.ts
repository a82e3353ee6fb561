import { store } from '@/state';
import { currentSession, type Session } from './http';

type Scope = { urlId?: string; session: Session };

/** Runs a step in the pinned store. It covers the requests that the step starts before its first `await`. */
export type InStore = <Result>(step: () => Result) => Result;

// Hermes has no async context, so a scope lasts for one synchronous call and is entered again after each `await`.
let active: Scope | undefined;

function selectedScope(): Scope | undefined {
  const { isAuthenticated, store: selected } = store.getState().auth;
  return isAuthenticated ? { urlId: selected.url_id, session: currentSession() } : undefined;
}

const currentScope = () => active ?? selectedScope();

/**
 * Pins the store for a save that waits or takes several requests. Call it in the press handler, before the
 * first `await`, and start each later request inside the returned function. Inside another pin it inherits
 * that store.
 */
export function pinStore(): InStore {
  const scope = currentScope();
  return (step) => {
    const outer = active;
    active = scope;
    try {
      return step();
    } finally {
      active = outer;
    }
  };
}

/** The store that a request started now goes to; undefined before a store is opened. */
export const requestStore = () => currentScope()?.urlId;

/** True inside a pin whose user has signed out since. */
export const isPinnedUserGone = () => active !== undefined && active.session !== currentSession();

/** Returns a check for later: is the store of the request that starts now still the selected one? */
export function rememberStore() {
  const urlId = requestStore();
  const session = active?.session ?? currentSession();
  return () => selectedScope()?.urlId === urlId && currentSession() === session;
}
