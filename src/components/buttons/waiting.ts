import { createContext } from 'react';

/** Disables the main buttons below it, as Save and Pay in the foot of a page whose record is stale. */
export const MainButtonsWait = createContext(false);
