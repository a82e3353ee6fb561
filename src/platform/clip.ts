import type { ViewStyle } from 'react-native';

/** Hides what lies beside a frame, such as pages that slide in and out of it. */
export const clipped: ViewStyle = { overflow: 'hidden' };
