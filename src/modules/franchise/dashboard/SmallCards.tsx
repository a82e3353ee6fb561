import { StyleSheet, Text, View } from 'react-native';
import type { FranchiseSummary, TrendFigure } from '@/actions/ServiceFacade';
import { Icon, Shadowed, useScreen } from '@/components/SharedComponents';
import { textOf, type TextKey } from '@/languages';
import { BLUE_LIGHT, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { Trend } from './Trend';

const CARDS: [keyof FranchiseSummary, icon: string, TextKey][] = [
  ['summary_transaction', 'shopping-bag', 'modDashboard.totalSales'],
  ['total_transaction', 'bar-chart-2', 'franchisor.transactions'],
  ['highest_transaction', 'trending-up', 'franchisor.highestSales'],
  ['lowest_transaction', 'trending-down', 'franchisor.lowestSales'],
  ['cancelled_transaction', 'x-square', 'franchisor.cancelledOrders'],
];

/** The period in a handful of figures. */
export function DashboardFranchisorSmallCards({ summary }: { summary: FranchiseSummary }) {
  const { isTablet } = useScreen();
  return (
    <View style={styles.cards}>
      {CARDS.map(([field, icon, title]) => {
        const { total, ftotal, status_rate, frate } = (summary[field] ?? {}) as TrendFigure;
        return (
          <Shadowed key={field} style={[styles.card, isTablet && styles.narrow]}>
            <Icon name={icon} size={20} color={PRIMARY_COLOR} container={styles.icon} />
            <View style={styles.texts}>
              <Text numberOfLines={1} adjustsFontSizeToFit style={TextStyles.bold1}>
                {ftotal || (total ?? '-')}
              </Text>
              <Trend status={status_rate} rate={frate} />
              <Text numberOfLines={2} style={TextStyles.regularSmallGreyDark}>
                {textOf(title)}
              </Text>
            </View>
          </Shadowed>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.m },
  card: {
    flexGrow: 1,
    flexBasis: '45%',
    flexDirection: 'row',
    gap: SPACE.s,
    padding: SPACE.m,
    borderRadius: 8,
  },
  narrow: { flexBasis: '30%' },
  icon: { width: 40, height: 40, borderRadius: 20, backgroundColor: BLUE_LIGHT },
  texts: { flex: 1, gap: 2 },
});
