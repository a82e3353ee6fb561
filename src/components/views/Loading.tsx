import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { WHITE } from '@/theme';
import { Loader } from './Loader';

/** Fills its parent while the content is on its way. */
export function Loading({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View role="progressbar" style={[styles.fill, style]}>
      <Loader />
    </View>
  );
}

/** The foot of a list whose next page is on its way. */
export function Loadmore({ load }: { load: boolean }) {
  if (!load) return null;
  return (
    <View role="progressbar" style={styles.foot}>
      <Loader size={80} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: WHITE },
  foot: { minHeight: 80, alignItems: 'center', justifyContent: 'center' },
});
