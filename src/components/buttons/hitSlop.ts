import type { Insets, ViewStyle } from 'react-native';

/** The smallest width and height of a touch target, in points. */
const MIN_TARGET = 44;

/** For a control that is one line of small text. */
export const TEXT_HIT_SLOP = { top: 14, bottom: 14, left: 10, right: 10 };

// `minWidth: 0` only lets a flex item shrink; it is no size.
const missing = (size: unknown) =>
  typeof size === 'number' && size > 0 ? Math.max(0, (MIN_TARGET - size) / 2) : 0;

/** The `hitSlop` that brings a box up to the minimum target size. Ignores non-numeric sizes. */
export function hitSlopFor(style: ViewStyle | undefined): Insets | undefined {
  const x = missing(style?.width ?? style?.minWidth);
  const y = missing(style?.height ?? style?.minHeight);
  return x || y ? { top: y, bottom: y, left: x, right: x } : undefined;
}
