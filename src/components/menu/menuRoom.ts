import { createContext } from 'react';

/** Bottom padding that lets a page or list scroll clear of the floating menu. */
export const MenuRoom = createContext(0);
