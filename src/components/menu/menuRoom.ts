import { createContext } from 'react';

/** What a list leaves free below its last row for a menu that floats over it. */
export const MenuRoom = createContext(0);
