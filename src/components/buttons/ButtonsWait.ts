import { createContext } from 'react';

/**
 * While it is true, the buttons below it take no press: what they open, add or move on was decided on by old values.
 * Fields, switches and check boxes go on working, since they save themselves, and so do dialogs.
 */
export const ButtonsWait = createContext(false);
