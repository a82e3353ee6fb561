/** A browser shows no launch screen of ours, and its window turns as it likes. */
export const hideSplash = () => undefined;
export const lockOrientation = (_to: 'landscape' | 'portrait') => undefined;

/** Whether a text that was drawn before its font had come is drawn again with it. */
export const swapsFonts: boolean = true;
