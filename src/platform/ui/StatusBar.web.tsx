/** A browser has no status bar. */
export const StatusBar = (_props: { style: 'light' | 'dark' }) => null;
