import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  GET_DASHBOARD_CATEGORY_FRANCHISOR_ACTION,
  GET_DASHBOARD_CITY_FRANCHISOR_ACTION,
  type FranchiseChart,
} from '@/actions/ServiceFacade';
import { IcDowning, IcUppingAlt } from '@/assets/icons';
import {
  FigureCard,
  LineChart,
  LoadedFigures,
  Page,
  Row,
  Icon,
  useRecord,
  useScreen,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language, textOf, type TextKey } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY_DARK, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { DiagramBubble } from './DiagramBubble';
import { chartOf, LINE_COLORS, packageBubbles, paymentBubbles, transactions } from './figures';
import { ALL, Filters, type Choice } from './Filters';
import { OutletsCard } from './OutletsCard';
import { codeOf, lineNames, periodQuery, readyPeriodOf } from './period';
import { DashboardFranchisorSmallCards } from './SmallCards';
import { useFranchiseFigures } from './useFranchiseFigures';

/** The rankings that the cards show the beginning of, and those that have no card. */
type Ranking =
  | 'DETAIL_OUTLET_TRANSACTION_SCREEN'
  | 'DETAIL_HIGHEST_TRANSACTION_SCREEN'
  | 'DETAIL_LOWEST_TRANSACTION_SCREEN'
  | 'DETAIL_TOTAL_TRANSACTION_SCREEN'
  | 'DETAIL_CATEGORY_PRODUCT_TRANSACTION_SCREEN'
  | 'DETAIL_PAYMENT_METHOD_TRANSACTION_SCREEN';

const lookUp = { per_page: 999 };

/** How all outlets of a franchisor do. */
export function DashboardFranchisor() {
  const [period, setPeriod] = useState(() => readyPeriodOf(1));
  const [city, setCity] = useState<Choice>(ALL);
  const [category, setCategory] = useState<Choice>(ALL);
  const cities = useRecord<Choice[]>(() => GET_DASHBOARD_CITY_FRANCHISOR_ACTION(lookUp));
  const categories = useRecord<Choice[]>(() => GET_DASHBOARD_CATEGORY_FRANCHISOR_ACTION(lookUp));
  const { isTablet } = useScreen();
  const { dateStart, dateEnd } = period;
  const figures = useFranchiseFigures({
    ...periodQuery(codeOf(period), dateStart),
    city_id: city.id || undefined,
    category_id: category.id || undefined,
  });
  const { summary, payments, packages, chart } = figures;
  const span = { periodFormat: codeOf(period), dateStart, dateEnd };

  const open = (screen: Ranking, title: TextKey) => () =>
    NavigationService.navigate('HOME_FRANCHISOR_NAVIGATOR', {
      screen,
      params: { title: textOf(title), ...span, cityId: city.id, categoryId: category.id },
    });

  const methods = paymentBubbles(payments.data?.payment_method ?? [], period);
  const sold = packageBubbles(packages.data?.product_package, period);
  const card = isTablet ? styles.half : styles.whole;
  return (
    <Page isRefreshing={figures.isRefreshing} onRefresh={() => void figures.refresh()} style={styles.wide}>
      <Filters
        period={period}
        onPeriod={setPeriod}
        choices={[
          { title: language.modFranchise.allCities, rows: cities, chosen: city, onChoose: setCity },
          { title: language.modGlobal.allCat, rows: categories, chosen: category, onChoose: setCategory },
        ]}
      />
      <LoadedFigures from={summary} hasNone={false}>
        <DashboardFranchisorSmallCards summary={summary.data ?? {}} />
        <View style={styles.cards}>
          <View style={styles.whole}>
            <ChartCard
              chart={chart}
              lines={chartOf(chart.data?.dataset ?? {}, period)}
              names={lineNames(period)}
              onPress={open('DETAIL_TOTAL_TRANSACTION_SCREEN', 'franchisor.transactionsPerOutlet')}
            />
          </View>
          <View style={card}>
            <OutletsCard
              title={language.modFranchise.highestOutletTrans}
              picture={IcUppingAlt}
              color={PRIMARY_COLOR}
              outlets={summary.data?.highest_outlets}
              onPress={open('DETAIL_HIGHEST_TRANSACTION_SCREEN', 'modFranchise.highestOutletTrans')}
            />
          </View>
          <View style={card}>
            <OutletsCard
              title={language.modFranchise.lowestOutletTrans}
              picture={IcDowning}
              color="#F0820A"
              outlets={summary.data?.lowest_outlets}
              onPress={open('DETAIL_LOWEST_TRANSACTION_SCREEN', 'modFranchise.lowestOutletTrans')}
            />
          </View>
          <View style={card}>
            <FigureCard
              title={language.modFranchise.productCategorySold}
              icon={{ name: 'package' }}
              onPress={open('DETAIL_CATEGORY_PRODUCT_TRANSACTION_SCREEN', 'modFranchise.productCategorySold')}
            >
              <LoadedFigures from={packages} hasNone={sold.length === 0}>
                <DiagramBubble data={sold} />
              </LoadedFigures>
            </FigureCard>
          </View>
          <View style={card}>
            <FigureCard
              title={language.modFranchise.paymentMethod}
              icon={{ name: 'credit-card' }}
              onPress={open('DETAIL_PAYMENT_METHOD_TRANSACTION_SCREEN', 'modFranchise.paymentMethod')}
            >
              <LoadedFigures from={payments} hasNone={methods.length === 0}>
                <DiagramBubble data={methods} />
              </LoadedFigures>
            </FigureCard>
          </View>
        </View>
        <View>
          <Way
            icon="bar-chart-2"
            title="franchisor.salesPerOutlet"
            onPress={open('DETAIL_OUTLET_TRANSACTION_SCREEN', 'franchisor.salesPerOutlet')}
          />
          <Way
            icon="repeat"
            title="franchisor.stockOfOutlets"
            onPress={() =>
              NavigationService.navigate('HOME_FRANCHISOR_NAVIGATOR', {
                screen: 'STOCK_MOVEMENT_FRANCHISOR_SCREEN',
                params: { title: language.franchisor.stockOfOutlets },
              })
            }
          />
          <Way
            icon="download"
            title="franchisor.downloadReports"
            onPress={() =>
              NavigationService.navigate('HOME_FRANCHISOR_NAVIGATOR', {
                screen: 'DETAIL_DOWNLOAD_DASHBOARD_FRANCHISOR_SCREEN',
                params: {
                  title: language.franchisor.downloadReports,
                  ...span,
                  totalOutlets: summary.data?.total_outlets ?? 0,
                },
              })
            }
          />
        </View>
      </LoadedFigures>
    </Page>
  );
}

const Way = ({ icon, title, onPress }: { icon: string; title: TextKey; onPress: () => void }) => (
  <Row
    left={<Icon name={icon} size={20} color={PRIMARY_COLOR} container={styles.icon} />}
    title={textOf(title)}
    right={<Icon name="chevron-right" size={20} color={GRAY_DARK} container={styles.icon} />}
    onPress={onPress}
  />
);

type ChartProps = {
  chart: LoadedRecord<{ dataset?: Partial<FranchiseChart> | null }>;
  lines: ReturnType<typeof chartOf>;
  names: [string, string];
  onPress: () => void;
};

const ChartCard = ({ chart, lines: { data, tip, totals }, names, onPress }: ChartProps) => (
  <FigureCard title={language.franchisor.transactions} icon={{ name: 'activity' }} onPress={onPress}>
    <LoadedFigures from={chart} hasNone={data.labels.length === 0}>
      <LineChart data={data} isValueMoney={false} tip={tip} />
      <View style={styles.legend}>
        {names.map((name, index) => (
          <View key={name} style={styles.line}>
            <View style={styles.name}>
              <View style={[styles.square, { backgroundColor: LINE_COLORS[index] }]} />
              <Text style={TextStyles.regularSmall}>{name}</Text>
            </View>
            <Text style={TextStyles.semiBold}>{transactions(totals[index] ?? 0)}</Text>
          </View>
        ))}
      </View>
    </LoadedFigures>
  </FigureCard>
);

const styles = StyleSheet.create({
  // The cards of a tablet stand side by side, beside the menu.
  wide: { marginHorizontal: 0 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACE.m },
  half: { width: '48%', flexGrow: 1 },
  whole: { width: '100%' },
  icon: { width: 24, height: 24 },
  legend: { flexDirection: 'row', gap: SPACE.m },
  line: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  square: { width: 8, height: 8, borderRadius: 2 },
});
