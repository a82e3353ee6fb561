import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SHADOW, TRANSPARENT, WHITE, WHITE2 } from '@/theme';
import { FocusedStatusBar } from '../layout/FocusedStatusBar';

/** The subset of React Navigation's header props that we use, plus styling. */
export type HeaderProps = {
  navigation?: { isFocused(): boolean; goBack(): void; openDrawer?: () => void };
  route?: { name: string; params?: object };
  title?: string;
  gradient?: [string, string];
  backgroundColor?: string;
  isShadow?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** Route params that let a screen override its header. */
export type HeaderParams = {
  title?: string;
  onBack?: () => void;
  onClose?: () => void;
  renderRight?: () => ReactNode;
};

type BarProps = Pick<HeaderProps, 'gradient' | 'backgroundColor' | 'isShadow' | 'containerStyle'> & {
  /** The status bar style; omit to leave it unchanged. */
  status?: 'light' | 'dark';
  slanted?: boolean;
  transparent?: boolean;
  children: ReactNode;
};

const HEIGHT = 56;

/** The container of every header: safe-area padding, gradient and shadow. */
export function Bar(props: BarProps) {
  const { gradient = [WHITE2, WHITE], backgroundColor, isShadow = true, transparent } = props;
  const { top } = useSafeAreaInsets();
  const background = transparent ? TRANSPARENT : backgroundColor;
  return (
    <LinearGradient
      colors={background ? [background, background] : gradient}
      {...(props.slanted && { start: { x: 0.1, y: 0.7 }, end: { x: 1, y: 1 } })}
      style={[
        styles.bar,
        { paddingTop: top, minHeight: HEIGHT + top },
        isShadow && !transparent && SHADOW.soft,
        props.containerStyle,
      ]}
    >
      {props.status && <FocusedStatusBar style={props.status} />}
      {props.children}
    </LinearGradient>
  );
}

export function Title({ children, style }: { children: string; style: StyleProp<TextStyle> }) {
  return (
    <Text role="heading" numberOfLines={1} style={[styles.title, style]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8, zIndex: 1 },
  title: { flex: 1, paddingHorizontal: 8 },
});
