import { createContext, use, type ReactNode } from 'react';

const StaleContext = createContext(false);

/** Tells the controls inside that their data is stale: a cover stops touches, but no keyboard or screen reader. */
export function StaleScope({ isStale, children }: { isStale?: boolean; children: ReactNode }) {
  const isOuterStale = use(StaleContext);
  return <StaleContext value={isOuterStale || Boolean(isStale)}>{children}</StaleContext>;
}

export const useIsStale = () => use(StaleContext);
