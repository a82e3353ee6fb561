/*
 * Draws the summary box of the report, one line for each entry of `SUMS`. An entry gives the icon,
 * the key of the label in `language` and the field of the summary to show.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { BudgetSummary } from '@/actions/ServiceFacade';
import { Icon, SkletonView } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLUE_DARK, SPACE, TextStyles, WHITE } from '@/theme';
import { SUMS } from '../BudgetFacts';

/**
 * `totals` is read only when `isLoading` is false, so it may be absent until then. An empty total
 * shows as a dash.
 */
export const Totals = ({ totals, isLoading }: { totals: BudgetSummary; isLoading: boolean }) => (
  <View style={styles.box}>
    {SUMS.map(([icon, label, field]) => (
      <View key={field} style={styles.line}>
        <Icon name={icon} source="fa" size={16} color={WHITE} container={styles.icon} />
        <Text style={[TextStyles.regular, styles.label]}>{language[label]}</Text>
        {isLoading ? (
          <SkletonView style={styles.coming} />
        ) : (
          <Text style={TextStyles.semiBoldWhite}>{totals[field] || '-'}</Text>
        )}
      </View>
    ))}
  </View>
);

/**
 * The placeholder is lower than the 22 high line, so it doesn't stretch it.
 */
const styles = StyleSheet.create({
  box: { padding: SPACE.l, gap: SPACE.m, borderRadius: 10, backgroundColor: BLUE_DARK },
  line: { minHeight: 22, flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  icon: { width: 24, height: 22 },
  label: { flex: 1, color: WHITE },
  coming: { width: 100, height: 16, minHeight: 16, borderRadius: 4, opacity: 0.4 },
});
