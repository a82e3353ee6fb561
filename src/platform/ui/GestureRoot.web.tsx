import type { ReactNode } from 'react';

/** Gestures need no root view in the browser. */
export const GestureRoot = ({ children }: { children: ReactNode }) => children;
