import { createContext, use, type ReactNode } from 'react';

const StaleContext = createContext(false);

/** Tells the fields inside that their data is stale: `StaleCover` blocks touches, but not the keyboard. */
export function StaleScope({ isStale, children }: { isStale?: boolean; children: ReactNode }) {
  const isOuterStale = use(StaleContext);
  return <StaleContext value={isOuterStale || Boolean(isStale)}>{children}</StaleContext>;
}

export const useIsStale = () => use(StaleContext);
