import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { WHITE } from '@/theme';

const CLEAR = '#FFFFFF00';

/** A white gradient that fades out scrolling content at the top or bottom edge. */
export const Vignate = ({ position = 'bottom' }: { position?: 'bottom' | 'top' }) =>
  position === 'top' ? (
    <LinearGradient colors={[WHITE, CLEAR]} style={[styles.strip, { top: 0, height: 15 }]} />
  ) : (
    <LinearGradient colors={[CLEAR, WHITE]} style={[styles.strip, { bottom: 0, height: 25 }]} />
  );

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, zIndex: 3, pointerEvents: 'none' },
});
