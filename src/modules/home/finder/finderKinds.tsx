import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  GET_CUSTOMERS_ACTION,
  GET_OPEN_ORDERS_ACTION,
  GET_PRODUCTS_ACTION,
  type CustomerRecord,
  type ListQuery,
  type ProductRecord,
  type SalesOrderRecord,
} from '@/actions/ServiceFacade';
import { ImageFallback, Row } from '@/components/SharedComponents';
import { counted, language, type TextKey } from '@/languages';
import type { ListResult } from '@/services/factories';
import { NavigationService } from '@/services/NavigationService';
import { ORANGE, RED, SPACE, TextStyles } from '@/theme';
import { stockText } from './stockText';

type Kind<Item> = {
  label: TextKey;
  read: (query: ListQuery) => Promise<ListResult<Item>>;
  /** Extra query params. */
  query?: ListQuery;
  /** The text before and after the search term in the "not found" message. */
  notFound: () => string[];
  row: (item: Item) => ReactElement;
};

const products: Kind<ProductRecord> = {
  label: 'sections.products',
  read: GET_PRODUCTS_ACTION,
  notFound: () => language.not_found_search_product,
  row(product) {
    const { text, isLow } = stockText(product);
    return (
      <Row
        title={product.name}
        subtitle={product.fsell_price_pos as string}
        left={<ImageFallback uri={product.photo_md} style={styles.photo} />}
        right={
          <Text style={[TextStyles.regularSmallGreyDark, styles.side, isLow && { color: ORANGE }]}>
            {text}
          </Text>
        }
        onPress={() =>
          NavigationService.navigate('PRODUCT_NAVIGATOR', {
            screen: 'PRODUCT_DETAIL_SCREEN',
            params: { id: product.id, title: product.name },
          })
        }
      />
    );
  },
};

const customers: Kind<CustomerRecord> = {
  label: 'sections.customers',
  read: GET_CUSTOMERS_ACTION,
  notFound: () => language.not_found_search_customer,
  row: (customer) => (
    <Row
      title={customer.name}
      subtitle={customer.email}
      right={
        <Text style={[TextStyles.regularSmallGreyDark, styles.side]}>{customer.customer_type_name}</Text>
      }
      onPress={() =>
        NavigationService.navigate('CUSTOMER_SUPPLIER_NAVIGATOR', {
          screen: 'CUSTOMER_DETAIL_SCREEN',
          params: { title: customer.name, ...customer },
        })
      }
    />
  ),
};

const DOTS: Record<string, string> = { P: '#E1E2E1', R: '#A1F176', X: RED };

const orders: Kind<SalesOrderRecord> = {
  label: 'order_need_process',
  read: GET_OPEN_ORDERS_ACTION,
  query: { show_count_orderitems: '1' },
  notFound: () => language.modPurchase.notFoundOpenOrder,
  row: (order) => (
    <Row
      title={order.order_no}
      subtitle={`${order.forder_date} • ${counted(order.count_orderitems, 'item')} (${order.ftotal_amount})`}
      right={
        <View style={styles.status}>
          <Text style={[TextStyles.regularSmall, styles.side]}>{order.status_desc}</Text>
          <View style={[styles.dot, { backgroundColor: DOTS[order.status] ?? '#40C4FF' }]} />
        </View>
      }
      onPress={() =>
        NavigationService.navigate('TRANSACTION_NAVIGATOR', {
          screen: 'DETAIL_ORDER_SCREEN',
          params: { title: order.order_no, ...order },
        })
      }
    />
  ),
};

/** In the order of the chips. */
export const SMART_FINDER_KINDS = [products, customers, orders] as unknown as Kind<unknown>[];
export type FinderKind = Kind<unknown>;

const styles = StyleSheet.create({
  photo: { width: 40, height: 40, borderRadius: 20 },
  side: { maxWidth: 110, textAlign: 'right' },
  status: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  dot: { width: 14, height: 14, borderRadius: 7 },
});
