import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { GRAY10, SHADOW, WHITE } from '@/theme';

type Props = {
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
  testID?: string;
};

/** A card surface with a shadow. */
export function Shadowed({ style, containerStyle, ...rest }: Props) {
  const borderRadius = StyleSheet.flatten(style)?.borderRadius ?? 5;
  return <View {...rest} style={[styles.frame, { borderRadius }, style, containerStyle]} />;
}

const styles = StyleSheet.create({
  frame: { borderWidth: 0.5, borderColor: GRAY10, backgroundColor: WHITE, ...SHADOW.soft },
});
