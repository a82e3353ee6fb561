import { useEffect, useState } from 'react';
import { createPortalContext } from '../overlays/portalContexts';

/** A finger on its way needs so long to stop. */
const PAUSE = 500;

/** Tells the page around that its content has moved by itself. */
export const PageMoved = createPortalContext(() => {});

/** True for a moment after `moves` has changed: presses were aimed at what is elsewhere by now. */
export function useHasMoved(moves: number | undefined) {
  const [seen, setSeen] = useState(moves);
  useEffect(() => {
    const timer = setTimeout(() => setSeen(moves), PAUSE);
    return () => clearTimeout(timer);
  }, [moves]);
  return seen !== moves;
}
