import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FrontStatusBar, Icon, useScreen } from '@/components/SharedComponents';
import { PRIMARY_COLOR, WHITE } from '@/theme';

type Props = {
  /** The sign on the arc. */
  icon: string;
  /** At the top of the arc. */
  header?: ReactNode;
  children: ReactNode;
};

/** A page under a large arc that carries a sign. */
export function ArcPage({ icon, header, children }: Props) {
  const { width, height, isTablet, sideMargin } = useScreen();
  const { top, bottom } = useSafeAreaInsets();
  const size = isTablet ? 100 : 70;
  const low = top + 56 + size + 72;
  // A circle far wider than the window, of which only the lowest part shows.
  const circle = Math.max(width, height) * 1.5;
  return (
    <View style={styles.page}>
      <FrontStatusBar style="light" />
      <View
        style={[
          styles.arc,
          {
            width: circle,
            height: circle,
            borderRadius: circle / 2,
            left: (width - circle) / 2,
            top: low - circle,
          },
        ]}
      />
      <View style={[styles.header, { height: low }]}>
        {header}
        <Icon
          name={icon}
          source="mci"
          size={size}
          color={WHITE}
          container={[styles.sign, { height: size }]}
        />
      </View>
      <View style={[styles.content, { marginHorizontal: sideMargin, paddingBottom: 16 + bottom }]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE, overflow: 'hidden' },
  arc: { position: 'absolute', backgroundColor: PRIMARY_COLOR },
  header: { justifyContent: 'space-between' },
  sign: { width: '100%', marginBottom: 40, marginTop: 'auto' },
  content: { flex: 1, alignItems: 'center', padding: 24, gap: 12 },
});
