import type { ViewStyle } from 'react-native';

/** With `hidden`, the browser still scrolls the box when a clipped child is focused; `clip` prevents that. */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
