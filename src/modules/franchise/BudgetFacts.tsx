/*
 * Turns a budget into rows of icon, label and value on one card, and exports the totals and cost
 * lines for use elsewhere. `BudgetFacts` looks up each field of `SUMS` in the summary, adds the
 * outlet's performance, and ends with the caller's own lines. Without a budget the rows remain,
 * with dashes for the totals and the performance.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Budgeting } from '@/actions/ServiceFacade';
import { Icon, Shadowed } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, ORANGE, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';

/** Icon, label and field of each budget total. */
export const SUMS = [
  ['money', 'totalRoyalty', 'ftotal_royalty'],
  ['lock', 'totalRetainedFunds', 'ftotal_retained_funds'],
  ['rocket', 'totalOmset', 'ftotal_amount_omset'],
] as const;

/**
 * Matched by place after the reversal: details A, B, C, D, E become E, D, C, B, A, so E gets
 * 'arrow-down', B gets 'money' and A has an undefined icon.
 */
const COST_ICONS = ['arrow-down', 'cube', 'building', 'money'];

/** Budget lines in reverse order; only the first four get an icon. */
export const costsOf = (budgeting?: Budgeting | null) =>
  (budgeting?.detail ?? []).toReversed().map((cost, place) => ({ ...cost, icon: COST_ICONS[place] }));

type Line = { icon: string; label: string; value?: string | null; color?: string };

/**
 * Labels serve as React keys, so a line in `more` needs a label that no other row has.
 */
export function BudgetFacts({ budgeting, more = [] }: { budgeting?: Budgeting | null; more?: Line[] }) {
  const summary = budgeting?.summary;
  const lines: Line[] = [
    ...SUMS.map(([icon, label, field]) => ({ icon, label: language[label], value: summary?.[field] })),
    {
      icon: 'circle',
      color: ORANGE,
      label: language.outletPerformance,
      value: summary?.performance_description,
    },
    ...more,
  ];
  return (
    <Shadowed style={styles.card}>
      {lines.map(({ icon, label, value, color = PRIMARY_COLOR }, index) => (
        <View key={label} style={[styles.line, index > 0 && styles.next]}>
          <Icon name={icon} source="fa" size={16} color={color} container={styles.icon} />
          <Text style={[TextStyles.regular14GreyDark, styles.label]}>{label}</Text>
          <Text style={[TextStyles.semiBold, styles.value]}>{value || '-'}</Text>
        </View>
      ))}
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, paddingHorizontal: SPACE.l, paddingVertical: SPACE.xs },
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: SPACE.s, paddingVertical: SPACE.s },
  next: { borderTopWidth: 1, borderTopColor: GRAY3 },
  icon: { width: 24, height: 24 },
  label: { flex: 1 },
  value: { flexShrink: 1, textAlign: 'right' },
});
