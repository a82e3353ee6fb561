import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { shieldMoved } from '../overlays/TapShield';
import { useIsUncovered } from './useIsUncovered';

/** Takes presses for a moment after `cause` has changed, as what comes or goes with it moves all that is below. */
export function useShieldWhenMoved(cause: unknown) {
  const before = useRef(cause);
  const isUncovered = useIsUncovered();
  const shield = useEffectEvent(() => isUncovered && shieldMoved());
  useLayoutEffect(() => {
    if (Object.is(before.current, cause)) return;
    before.current = cause;
    shield();
  }, [cause]);
}
