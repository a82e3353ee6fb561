import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FocusedStatusBar, Icon, useScreen } from '@/components/SharedComponents';
import { PRIMARY_COLOR, WHITE } from '@/theme';

type Props = {
  icon: string;
  header?: ReactNode;
  children: ReactNode;
};

export function ArcPage({ icon, header, children }: Props) {
  const { width, isTablet, sideMargin } = useScreen();
  const { top, bottom } = useSafeAreaInsets();
  const size = isTablet ? 100 : 70;
  const low = top + 56 + size + 72;
  // How far the arc dips below its ends at the window's edges.
  const bulge = isTablet ? 90 : 40;
  const radius = (width ** 2 / 4 + bulge ** 2) / (2 * bulge);
  return (
    <View style={styles.page}>
      <FocusedStatusBar style="light" />
      <View
        style={[
          styles.arc,
          {
            width: 2 * radius,
            height: 2 * radius,
            borderRadius: radius,
            left: width / 2 - radius,
            top: low - 2 * radius,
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
