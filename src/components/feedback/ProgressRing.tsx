import { StyleSheet, Text, View } from 'react-native';
import { BLUE_LIGHT, PRIMARY_COLOR, TextStyles } from '@/theme';

type Props = { /** From 0 to 1. */ done: number; size?: number; color?: string; track?: string };

/** A circular progress indicator with its percentage. */
export function ProgressRing({ done, size = 34, color = PRIMARY_COLOR, track = BLUE_LIGHT }: Props) {
  const part = Math.min(Math.max(done, 0), 1);
  const ring = { width: size, height: size, borderRadius: size / 2, borderWidth: Math.max(2, size / 12) };
  // Two clipped half rings rotate into view: the right one up to 50%, then the left one.
  const half = (side: 'left' | 'right', turn: number) => (
    <View style={[styles.half, { width: size / 2, [side]: 0 }]}>
      <View
        style={[
          ring,
          styles.arc,
          {
            [side]: 0,
            borderColor: color,
            ...(side === 'right'
              ? { borderRightColor: 'transparent', borderTopColor: 'transparent' }
              : { borderLeftColor: 'transparent', borderBottomColor: 'transparent' }),
            transform: [{ rotate: `${45 + turn * 360}deg` }],
          },
        ]}
      />
    </View>
  );
  return (
    <View role="progressbar" aria-valuenow={Math.round(part * 100)} style={{ width: size, height: size }}>
      <View style={[ring, { borderColor: track }]} />
      {half('right', Math.min(part, 0.5))}
      {half('left', Math.max(part - 0.5, 0))}
      <View style={styles.middle}>
        <Text style={[TextStyles.boldTiny, { color, fontSize: size * 0.27 }]}>{Math.floor(part * 100)}%</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  half: { position: 'absolute', top: 0, bottom: 0, overflow: 'hidden' },
  arc: { position: 'absolute', top: 0 },
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
