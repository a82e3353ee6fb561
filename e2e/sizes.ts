/** Viewport presets: `test.use(tablet)`. */
export const phone = { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true };
export const tablet = { viewport: { width: 1180, height: 820 }, hasTouch: true, isMobile: true };
