import { Keyboard, StyleSheet, View } from 'react-native';
import type { DialogHostProps } from './dialogHostTypes';

/** Call before a dialog opens: a field below it must not keep the keyboard. */
export const releaseFocus = () => Keyboard.dismiss();

export const DialogHost = ({ isTopmost, onEscape, children }: DialogHostProps) => (
  <View
    collapsable={false}
    role={isTopmost ? 'dialog' : undefined}
    onAccessibilityEscape={onEscape}
    style={StyleSheet.absoluteFill}
  >
    {children}
  </View>
);
