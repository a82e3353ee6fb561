import { useLayoutEffect, useReducer, useRef, type ReactNode, type RefObject } from 'react';
import { createPortalContext } from './portalContexts';

type Press = () => unknown;
type State = 'open' | 'closed' | 'unknown';

/** Runs a press, unless it comes from a dialog that is closing. */
export const TakePress = createPortalContext<(press: Press) => void>((press) => press());

function take(press: Press, state: RefObject<State>, render: () => void) {
  if (state.current === 'unknown') setTimeout(take, 0, press, state, render);
  if (state.current !== 'open') return;
  state.current = 'unknown';
  render();
  press();
}

/**
 * A busy phone can deliver two taps before React has rendered the first. The second then waits until it is known
 * whether the first has closed the dialog.
 */
export function DialogPresses({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const [, render] = useReducer((count: number) => count + 1, 0);
  const state = useRef<State>('closed');
  useLayoutEffect(() => {
    state.current = isOpen ? 'open' : 'closed';
    return () => {
      state.current = 'closed';
    };
  });
  return <TakePress value={(press) => take(press, state, render)}>{children}</TakePress>;
}
