/** No-ops: the browser has no splash screen or orientation lock. */
export const hideSplash = () => undefined;
export const lockOrientation = (_to: 'landscape' | 'portrait') => undefined;

/** Whether text rendered before its font has loaded is redrawn with that font. */
export const swapsFonts: boolean = true;
