import { Pressable, StyleSheet, type View } from 'react-native';
import type { OutsidePressProps, Rect } from './anchorTypes';

export const measureInWindow = (view: View | null, onMeasured: (rect: Rect) => void) =>
  view?.measureInWindow((x, y, width, height) => onMeasured({ x, y, width, height }));

/** Reports a press outside a drop-down. A text field doesn't need it: that press blurs the field. */
export const OutsidePress = ({ keepsKeyboard, onPress }: OutsidePressProps) =>
  keepsKeyboard ? null : <Pressable accessible={false} onPress={onPress} style={StyleSheet.absoluteFill} />;
