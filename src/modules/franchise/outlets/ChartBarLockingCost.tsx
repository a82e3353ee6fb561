import { StyleSheet, Text, View } from 'react-native';
import type { OutletShares } from '@/actions/ServiceFacade';
import { Icon, Shadowed } from '@/components/SharedComponents';
import { textOf } from '@/languages';
import { BLUE_LIGHT, GRAY3, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { readNumber } from '@/utils';

const BARS = [
  ['arrow-down-circle', 'modFranchise.profit', 'profit_indicator'],
  ['package', 'modGlobal.fixOpex', 'fix_opex_indicator'],
  ['home', 'modFranchise.cogsOther', 'hpp_indicator'],
  ['dollar-sign', 'modFranchise.royalty', 'royalty_indicator'],
] as const;

const filled = (share?: number | string) => `${Math.min(Math.max(readNumber(share), 0), 100)}%` as const;

export const ChartBarLockingCost = ({ dataChart = {} }: { dataChart?: OutletShares }) => (
  <Shadowed style={styles.card}>
    {BARS.map(([icon, label, field], index) => (
      <View key={field} style={index > 0 && styles.next}>
        <View style={[styles.bar, { width: filled(dataChart[field]) }]} />
        <View style={styles.line}>
          <Icon name={icon} size={16} color={PRIMARY_COLOR} container={styles.icon} />
          <Text style={[TextStyles.regular, styles.label]}>{textOf(label)}</Text>
          <Text style={TextStyles.semiBold}>{dataChart[field] || 0}%</Text>
        </View>
      </View>
    ))}
  </Shadowed>
);

const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: 'hidden' },
  next: { borderTopWidth: 1, borderTopColor: GRAY3 },
  bar: { position: 'absolute', top: 0, bottom: 0, right: 0, backgroundColor: BLUE_LIGHT },
  line: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    paddingHorizontal: SPACE.m,
  },
  icon: { width: 20, height: 20 },
  label: { flex: 1 },
});
