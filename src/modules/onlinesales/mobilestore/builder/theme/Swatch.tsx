import { StyleSheet, View } from 'react-native';
import { GRAY1 } from '@/theme';

export const Swatch = ({ color, size = 28 }: { color: string; size?: number }) => (
  <View
    style={[styles.swatch, { width: size, height: size, borderRadius: size / 2, backgroundColor: color }]}
  />
);

const styles = StyleSheet.create({ swatch: { borderWidth: 1, borderColor: GRAY1 } });
