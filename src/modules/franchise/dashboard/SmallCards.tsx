import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import type { FranchiseSummary, OutletSales, TrendFigure } from '@/actions/ServiceFacade';
import { IcChart, IcDowning, IcPaperX, IcShopBag, IcUpping } from '@/assets/icons';
import { Shadowed, useScreen } from '@/components/SharedComponents';
import { textOf, type TextKey } from '@/languages';
import { SPACE, TextStyles, type Picture } from '@/theme';
import { Trend } from './Trend';

type Figures = FranchiseSummary & { highest?: TrendFigure; lowest?: TrendFigure };

const CARDS: [keyof Figures, Picture, TextKey][] = [
  ['summary_transaction', IcShopBag, 'modDashboard.totalSales'],
  ['total_transaction', IcChart, 'transaction'],
  ['cancelled_transaction', IcPaperX, 'franchisor.cancelledOrders'],
  ['highest', IcUpping, 'franchisor.highestSales'],
  ['lowest', IcDowning, 'franchisor.lowestSales'],
];

const salesOf = (outlet?: OutletSales): TrendFigure | undefined =>
  outlet && {
    ftotal: outlet.ftransaction_nominal,
    status_rate: outlet.nominal_rate_status,
    frate: outlet.ftransaction_nominal_rate,
  };

type Props = { summary?: FranchiseSummary; highest?: OutletSales; lowest?: OutletSales };

export function DashboardFranchisorSmallCards({ summary, highest, lowest }: Props) {
  const { isTablet } = useScreen();
  const figures: Figures = { ...summary, highest: salesOf(highest), lowest: salesOf(lowest) };
  return (
    <View style={styles.cards}>
      {CARDS.map(([field, picture, title]) => {
        const { total, ftotal, status_rate, frate } = figures[field] ?? {};
        const figure = (ftotal || total) ?? '-';
        return (
          <Shadowed
            key={field}
            style={[styles.card, isTablet ? styles.third : field === 'summary_transaction' && styles.whole]}
          >
            <View style={styles.head}>
              <Image source={picture} style={styles.picture} />
              <Text style={[TextStyles.regularSmallGreyDark, styles.title]}>{textOf(title)}</Text>
            </View>
            <View style={styles.figure}>
              <Text style={TextStyles.bold1}>{figure}</Text>
              {figure !== '-' && <Trend status={status_rate} rate={frate} />}
            </View>
          </Shadowed>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.m },
  card: { flexGrow: 1, flexBasis: '45%', gap: SPACE.s, padding: SPACE.m, borderRadius: 8 },
  whole: { flexBasis: '100%' },
  third: { flexBasis: '30%' },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  picture: { width: 40, height: 40 },
  title: { flex: 1 },
  figure: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SPACE.s },
});
