import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { language } from '@/languages';
import { AnimatedView, keyframeStyle } from '@/platform/ui/AnimatedView';
import { GREEN, PRIMARY_COLOR, TextStyles, WHITE } from '@/theme';
import { Spinner } from './Spinner';

/** A centred spinner that fills its parent. */
export function Loading({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View role="progressbar" style={[styles.fill, style]}>
      <Spinner />
    </View>
  );
}

/** The list footer while the next page loads. */
export function Loadmore({ load }: { load: boolean }) {
  if (!load) return null;
  return (
    <View role="progressbar" style={styles.foot}>
      <Spinner size={30} color={PRIMARY_COLOR} />
    </View>
  );
}

const blinks = keyframeStyle(
  { '0%': { opacity: 0.2 }, '40%': { opacity: 1 }, '70%': { opacity: 1 }, '100%': { opacity: 0.2 } },
  { animationDuration: '2000ms', animationIterationCount: 'infinite' },
);

type SaveProps = { load?: boolean; /** On the edge, where it covers no text. */ isSmall?: boolean };

/** A blinking "Saving..." label over the top edge of its parent. */
export function LoadSave({ load = false, isSmall }: SaveProps) {
  if (!load) return null;
  return (
    <View role="status" style={[styles.saving, isSmall && styles.small]}>
      <AnimatedView style={blinks}>
        <Text style={TextStyles.regularTinyWhite}>{language.saving}...</Text>
      </AnimatedView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: WHITE },
  foot: { minHeight: 80, alignItems: 'center', justifyContent: 'center' },
  saving: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1000,
    alignItems: 'center',
    paddingVertical: 2,
    backgroundColor: GREEN,
  },
  small: { top: -9, left: '35%', right: '35%', borderRadius: 10 },
});
