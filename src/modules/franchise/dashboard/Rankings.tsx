import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  GET_DASHBOARD_OUTLET_TRANSACTION_ACTION,
  GET_DASHBOARD_SUMMARY_PACKAGE_TRANSACTION_ACTION,
  GET_DASHBOARD_SUMMARY_PAYMENT_METHOD_ACTION,
  type OutletSales,
} from '@/actions/ServiceFacade';
import { ListScreen, Row, usePagedList, useParams } from '@/components/SharedComponents';
import { IcNoDataMarketing } from '@/assets/empty';
import { language } from '@/languages';
import { BLACK, ORANGE_DARK, PRIMARY_COLOR, TextStyles } from '@/theme';
import { periodQuery } from './period';
import { Trend } from './Trend';

type Order = { order_transaction_by: 'nominal' | 'count'; order_transaction: 'highest' | 'lowest' };
const BY_COUNT: Order = { order_transaction_by: 'count', order_transaction: 'highest' };

type Shown = { title?: string | null; subtitle?: string | null; image?: string | null; value: ReactNode };

type Props<Item> = {
  read: Parameters<typeof usePagedList<Item>>[0];
  order?: Order;
  children: (item: Item, place: number) => Shown;
};

function Ranking<Item>({ read, order, children }: Props<Item>) {
  const { periodFormat, dateStart, cityId, categoryId } = useParams(
    'HOME_FRANCHISOR_NAVIGATOR',
    'DETAIL_HIGHEST_TRANSACTION_SCREEN',
  );
  const list = usePagedList(read, {
    query: {
      search: '',
      per_page: 20,
      ...order,
      ...(periodFormat && periodQuery(periodFormat, dateStart)),
      city_id: cityId || undefined,
      category_id: categoryId || undefined,
    },
  });
  return (
    <ListScreen
      list={list}
      search
      searchesOnSubmit
      empty={language.modFranchise.outletNotFound}
      emptyPicture={IcNoDataMarketing}
    >
      {(item, place) => {
        const { title, subtitle, image, value } = children(item, place);
        return (
          <Row
            title={title || '-'}
            subtitle={subtitle}
            image={image}
            right={<View style={styles.value}>{value}</View>}
          />
        );
      }}
    </ListScreen>
  );
}

const Value = ({ value, color = BLACK }: { value?: string | number; color?: string }) => (
  <Text style={[TextStyles.semiBold, { color }]}>{value ?? '-'}</Text>
);

const outlet = ({ name, city_name, logo_xs = null }: OutletSales) => ({
  title: name,
  subtitle: city_name,
  image: logo_xs,
});

/** How many leading rows are highlighted. */
const TOP = 5;

const byAmount = (order_transaction: Order['order_transaction'], color: string) =>
  function Amounts() {
    return (
      <Ranking
        read={GET_DASHBOARD_OUTLET_TRANSACTION_ACTION}
        order={{ order_transaction_by: 'nominal', order_transaction }}
      >
        {(row, place) => ({
          ...outlet(row),
          value: <Value value={row.ftransaction_nominal} color={place < TOP ? color : BLACK} />,
        })}
      </Ranking>
    );
  };

export const DashboardFranchisorHighestTransaction = byAmount('highest', PRIMARY_COLOR);
export const DashboardFranchisorLowestTransaction = byAmount('lowest', ORANGE_DARK);

export const DashboardFranchisorOutletTransaction = () => (
  <Ranking read={GET_DASHBOARD_OUTLET_TRANSACTION_ACTION}>
    {(row) => ({
      ...outlet(row),
      value: (
        <>
          <Value value={row.ftransaction_nominal} />
          <Trend status={row.nominal_rate_status} rate={row.ftransaction_nominal_rate} />
        </>
      ),
    })}
  </Ranking>
);

export const DashboardFranchisorTotalTransaction = () => (
  <Ranking read={GET_DASHBOARD_OUTLET_TRANSACTION_ACTION} order={BY_COUNT}>
    {(row) => ({ ...outlet(row), value: <Value value={row.transaction_count} /> })}
  </Ranking>
);

export const DashboardFranchisorCategoryProduct = () => (
  <Ranking read={GET_DASHBOARD_SUMMARY_PACKAGE_TRANSACTION_ACTION} order={BY_COUNT}>
    {({ package_name, store_name, transaction_amount }) => ({
      title: package_name,
      subtitle: store_name,
      value: <Value value={transaction_amount} />,
    })}
  </Ranking>
);

export const DashboardFranchisorPaymentMethod = () => (
  <Ranking read={GET_DASHBOARD_SUMMARY_PAYMENT_METHOD_ACTION} order={BY_COUNT}>
    {({ name, store_name, count }) => ({ title: name, subtitle: store_name, value: <Value value={count} /> })}
  </Ranking>
);

const styles = StyleSheet.create({ value: { alignItems: 'flex-end', gap: 2 } });
