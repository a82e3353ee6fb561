import type { ViewStyle } from 'react-native';

/** A browser scrolls a frame that merely hides, once something beside it gets the focus; this one stays put. */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
