import type { ViewStyle } from 'react-native';

/** Clips overflowing content, such as pages that slide in and out. */
export const clipped: ViewStyle = { overflow: 'hidden' };
