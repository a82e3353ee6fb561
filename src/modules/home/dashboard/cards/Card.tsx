import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  Icon,
  Shadowed,
  SkletonView,
  Touch,
  useOnce,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

type Props = { title: string; icon?: { name: string; source?: string }; children: ReactNode };

/** The frame of every card below the period. */
export function Card({ title, icon, children }: Props) {
  return (
    <Shadowed style={styles.card}>
      <View style={styles.head}>
        {icon && <Icon {...icon} size={24} container={styles.icon} />}
        <Text role="heading" style={[TextStyles.bold1, styles.title]}>
          {title}
        </Text>
      </View>
      {children}
    </Shadowed>
  );
}

type FiguresProps = { from: LoadedRecord<unknown>; hasNone: boolean; children: ReactNode };

/** What a card shows, or why it can't: still on its way, failed, or nothing in this period. */
export function Figures({ from, hasNone, children }: FiguresProps) {
  const [retry, isRetrying] = useOnce(from.reload);
  if (from.phase === 'loading' || isRetrying) return <SkletonView style={styles.coming} />;
  if (from.phase === 'failed')
    return (
      <View style={styles.note}>
        <Text style={TextStyles.regularSmallGreyDark}>{language.loadFailed}</Text>
        <Touch onPress={retry} hitSlop={12}>
          <Text style={TextStyles.smallBoldBlueDark}>{language.tryAgain}</Text>
        </Touch>
      </View>
    );
  if (hasNone)
    return (
      <View style={styles.note}>
        <Text style={[TextStyles.regularSmallRed, styles.centred]}>{language.modDashboard.noChartData}</Text>
      </View>
    );
  return children;
}

const styles = StyleSheet.create({
  card: { marginTop: SPACE.m, padding: SPACE.m, gap: SPACE.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  icon: { width: 24, height: 24 },
  title: { flex: 1 },
  coming: { height: 120, borderRadius: 4 },
  note: { minHeight: 44, alignItems: 'center', justifyContent: 'center', gap: SPACE.s, padding: SPACE.m },
  centred: { textAlign: 'center' },
});
