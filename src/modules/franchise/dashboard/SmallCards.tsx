import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import type { FranchiseSummary, TrendFigure } from '@/actions/ServiceFacade';
import { IcChart, IcDowning, IcPaperX, IcShopBag, IcUpping } from '@/assets/icons';
import { Shadowed, useScreen } from '@/components/SharedComponents';
import { textOf, type TextKey } from '@/languages';
import { SPACE, TextStyles, type Picture } from '@/theme';
import { Trend } from './Trend';

const CARDS: [keyof FranchiseSummary, Picture, TextKey][] = [
  ['summary_transaction', IcShopBag, 'modDashboard.totalSales'],
  ['total_transaction', IcChart, 'franchisor.transactions'],
  ['highest_transaction', IcUpping, 'franchisor.highestSales'],
  ['lowest_transaction', IcDowning, 'franchisor.lowestSales'],
  ['cancelled_transaction', IcPaperX, 'franchisor.cancelledOrders'],
];

/** The period in a handful of figures. */
export function DashboardFranchisorSmallCards({ summary }: { summary: FranchiseSummary }) {
  const { isTablet } = useScreen();
  return (
    <View style={styles.cards}>
      {CARDS.map(([field, picture, title]) => {
        const { total, ftotal, status_rate, frate } = (summary[field] ?? {}) as TrendFigure;
        return (
          <Shadowed key={field} style={[styles.card, isTablet && styles.narrow]}>
            <Image source={picture} style={styles.picture} />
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
  picture: { width: 40, height: 40 },
  texts: { flex: 1, gap: 2 },
});
