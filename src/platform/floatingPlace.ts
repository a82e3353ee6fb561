import type { ReactNode, RefObject } from 'react';
import type { View } from 'react-native';

export type FloatingProps = {
  /** What it hangs on; it is as wide as that. */
  anchor: RefObject<View | null>;
  /** How high it becomes; it opens upwards where it finds no room below and more above. */
  height: number;
  opensUp?: boolean;
  /** Hangs on a text field, whose keyboard has to stay. */
  keepsKeyboard?: boolean;
  onClose: () => void;
  children: ReactNode;
};

export const GAP = 4;
const MARGIN = 8;

type Anchor = { top: number; bottom: number };

/** Whether something opens above its anchor; `floor` is where the window or the keyboard begins. */
export function isAbove({ top, bottom }: Anchor, floor: number, { height, opensUp = true }: FloatingProps) {
  const below = floor - bottom;
  return opensUp && below < height + GAP + MARGIN && top > below;
}
