import { useEffect, useState } from 'react';

/** A finger on its way needs so long to stop. */
const PAUSE = 500;

/** True for a moment after `moves` has changed: presses were aimed at rows that are elsewhere by now. */
export function useHasMoved(moves: number | undefined) {
  const [seen, setSeen] = useState(moves);
  useEffect(() => {
    const timer = setTimeout(() => setSeen(moves), PAUSE);
    return () => clearTimeout(timer);
  }, [moves]);
  return seen !== moves;
}
