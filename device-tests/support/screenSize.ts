export const WINDOW = { width: 390, height: 844, scale: 3, fontScale: 1 };

/** Not 0, so that a view under a system bar shows up in its styles. */
export const INSETS = { top: 24, left: 0, right: 0, bottom: 48 };
