import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  GET_DASHBOARD_CATEGORY_FRANCHISOR_ACTION,
  GET_DASHBOARD_CITY_FRANCHISOR_ACTION,
  GET_DASHBOARD_OUTLET_FRANCHISOR_ACTION,
} from '@/actions/ServiceFacade';
import { IcDowning, IcUppingAlt } from '@/assets/icons';
import {
  FigureCard,
  LoadedFigures,
  Page,
  Row,
  Icon,
  useRecord,
  useScreen,
} from '@/components/SharedComponents';
import { language, textOf, type TextKey } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY_DARK, ORANGE_DARK, PRIMARY_COLOR, SPACE } from '@/theme';
import { ChartCard } from './ChartCard';
import { DiagramBubble } from './DiagramBubble';
import { packageBubbles, paymentBubbles } from './figures';
import { NO_FILTER, Filters, type Choice } from './Filters';
import { OutletsCard } from './OutletsCard';
import { codeOf, periodQuery } from './period';
import { DashboardFranchisorSmallCards } from './SmallCards';
import { useDashboardPeriod } from './useDashboardPeriod';
import { useFranchiseFigures } from './useFranchiseFigures';

const RANKINGS = {
  DETAIL_TOTAL_TRANSACTION_SCREEN: 'franchisor.transactionsPerOutlet',
  DETAIL_HIGHEST_TRANSACTION_SCREEN: 'modFranchise.highestOutletTrans',
  DETAIL_LOWEST_TRANSACTION_SCREEN: 'modFranchise.lowestOutletTrans',
  DETAIL_CATEGORY_PRODUCT_TRANSACTION_SCREEN: 'modFranchise.productCategorySold',
  DETAIL_PAYMENT_METHOD_TRANSACTION_SCREEN: 'modFranchise.paymentMethod',
  DETAIL_OUTLET_TRANSACTION_SCREEN: 'franchisor.salesPerOutlet',
} as const;
type Ranking = keyof typeof RANKINGS;

const lookUp = { per_page: 999 };

export function DashboardFranchisor() {
  const [period, setPeriod] = useDashboardPeriod();
  const [city, setCity] = useState<Choice>(NO_FILTER);
  const [category, setCategory] = useState<Choice>(NO_FILTER);
  const cities = useRecord<Choice[]>(() => GET_DASHBOARD_CITY_FRANCHISOR_ACTION(lookUp));
  const categories = useRecord<Choice[]>(() => GET_DASHBOARD_CATEGORY_FRANCHISOR_ACTION(lookUp));
  const outlets = useRecord<Choice[]>(() => GET_DASHBOARD_OUTLET_FRANCHISOR_ACTION({ ...lookUp, page: 1 }));
  const { isTablet } = useScreen();
  const { dateStart, dateEnd } = period;
  const figures = useFranchiseFigures(
    {
      ...periodQuery(codeOf(period), dateStart),
      city_id: city.id || undefined,
      category_id: category.id || undefined,
    },
    period,
  );
  const { summary, highest, lowest, payments, packages, chart } = figures;
  const span = { periodFormat: codeOf(period), dateStart, dateEnd };

  const open = (screen: Ranking) => () =>
    NavigationService.navigate('HOME_FRANCHISOR_NAVIGATOR', {
      screen,
      params: { title: textOf(RANKINGS[screen]), ...span, cityId: city.id, categoryId: category.id },
    });

  const methods = paymentBubbles(payments.data?.payment_method ?? [], period);
  const sold = packageBubbles(packages.data?.product_package ?? [], period);
  // Rankings open from their cards; when the cards fail to load, link rows replace them.
  const linkedRankings: Ranking[] =
    summary.phase === 'failed' ? (Object.keys(RANKINGS) as Ranking[]) : ['DETAIL_OUTLET_TRANSACTION_SCREEN'];
  const card = isTablet ? styles.half : styles.whole;
  return (
    <Page
      record={{ phase: 'ready', hasReloadFailed: figures.hasReloadFailed, reload: figures.refresh }}
      onRefresh={figures.refresh}
      style={styles.wide}
    >
      <Filters
        period={period}
        onPeriod={setPeriod}
        choices={[
          { title: language.modFranchise.allCities, rows: cities, chosen: city, onChoose: setCity },
          { title: language.modGlobal.allCat, rows: categories, chosen: category, onChoose: setCategory },
        ]}
      />
      <LoadedFigures from={summary} hasNone={false}>
        <DashboardFranchisorSmallCards
          summary={summary.data}
          highest={highest.data?.[0]}
          lowest={lowest.data?.[0]}
        />
        <View style={styles.cards}>
          <View style={styles.whole}>
            <ChartCard chart={chart} period={period} onPress={open('DETAIL_TOTAL_TRANSACTION_SCREEN')} />
          </View>
          <View style={card}>
            <OutletsCard
              title={language.modFranchise.highestOutletTrans}
              picture={IcUppingAlt}
              color={PRIMARY_COLOR}
              outlets={highest}
              onPress={open('DETAIL_HIGHEST_TRANSACTION_SCREEN')}
            />
          </View>
          <View style={card}>
            <OutletsCard
              title={language.modFranchise.lowestOutletTrans}
              picture={IcDowning}
              color={ORANGE_DARK}
              outlets={lowest}
              onPress={open('DETAIL_LOWEST_TRANSACTION_SCREEN')}
            />
          </View>
          <View style={card}>
            <FigureCard
              title={language.modFranchise.productCategorySold}
              icon={{ name: 'package' }}
              onPress={open('DETAIL_CATEGORY_PRODUCT_TRANSACTION_SCREEN')}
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
              onPress={open('DETAIL_PAYMENT_METHOD_TRANSACTION_SCREEN')}
            >
              <LoadedFigures from={payments} hasNone={methods.length === 0}>
                <DiagramBubble data={methods} />
              </LoadedFigures>
            </FigureCard>
          </View>
        </View>
      </LoadedFigures>
      <View>
        {linkedRankings.map((screen) => (
          <LinkRow key={screen} icon="bar-chart-2" title={RANKINGS[screen]} onPress={open(screen)} />
        ))}
        <LinkRow
          icon="repeat"
          title="franchisor.stockOfOutlets"
          onPress={() =>
            NavigationService.navigate('HOME_FRANCHISOR_NAVIGATOR', {
              screen: 'STOCK_MOVEMENT_FRANCHISOR_SCREEN',
              params: { title: language.franchisor.stockOfOutlets },
            })
          }
        />
        <LinkRow
          icon="download"
          title="franchisor.downloadReports"
          onPress={() =>
            NavigationService.navigate('HOME_FRANCHISOR_NAVIGATOR', {
              screen: 'DETAIL_DOWNLOAD_DASHBOARD_FRANCHISOR_SCREEN',
              params: {
                title: language.franchisor.downloadReports,
                ...span,
                totalOutlets: outlets.data?.length,
              },
            })
          }
        />
      </View>
    </Page>
  );
}

const LinkRow = ({ icon, title, onPress }: { icon: string; title: TextKey; onPress: () => void }) => (
  <Row
    left={<Icon name={icon} size={20} color={PRIMARY_COLOR} container={styles.icon} />}
    title={textOf(title)}
    right={<Icon name="chevron-right" size={20} color={GRAY_DARK} container={styles.icon} />}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  wide: { marginHorizontal: 0 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACE.m },
  half: { width: '48%', flexGrow: 1 },
  whole: { width: '100%' },
  icon: { width: 24, height: 24 },
});
