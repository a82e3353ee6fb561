/** State outside React, which a component reads with `useSyncExternalStore(state.subscribe, state.get)`. */
export function createState<State>(state: State) {
  const listeners = new Set<() => void>();
  return {
    get: () => state,
    set(next: State) {
      state = next;
      listeners.forEach((listener) => listener());
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
