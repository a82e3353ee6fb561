import type { ReactNode } from 'react';

/** A browser hears drags and swipes anywhere. */
export const GestureRoot = ({ children }: { children: ReactNode }) => children;
