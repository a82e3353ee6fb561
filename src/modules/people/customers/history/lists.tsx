import { StyleSheet } from 'react-native';
import {
  DOWNLOAD_CUSTOMER_ITEMS_ACTION,
  DOWNLOAD_CUSTOMER_ORDERS_ACTION,
  GET_CUSTOMER_ITEMS_ACTION,
  GET_CUSTOMER_ORDERS_ACTION,
  GET_CUSTOMER_RETURNS_ACTION,
} from '@/actions/ServiceFacade';
import { DocumentRow, ImageFallback, PaidBadge, StatusBadge } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService, type Target } from '@/services/NavigationService';
import { readNumber } from '@/utils';
import { HistoryList } from './HistoryList';
import { orderColor, returnColor } from './statusColors';

const open = (target: Target<'TRANSACTION_NAVIGATOR'>) =>
  NavigationService.navigate('TRANSACTION_NAVIGATOR', target);

export const CustomerOrderHistory = () => (
  <HistoryList
    kind="orders"
    read={GET_CUSTOMER_ORDERS_ACTION}
    file={{ name: 'Customer-Orders', save: DOWNLOAD_CUSTOMER_ORDERS_ACTION }}
    empty={language.no_orders_yet}
  >
    {(order) => (
      <DocumentRow
        number={order.order_no}
        subtitle={order.forder_date || '-'}
        status={<StatusBadge text={order.status_desc} color={orderColor(order.status)} />}
        facts={[
          { label: language.total, value: order.ftotal_amount, badge: <PaidBadge paid={order.is_paid} /> },
          { label: language.customer, value: order.customer_name },
        ]}
        onPress={() =>
          open({ screen: 'DETAIL_ORDER_SCREEN', params: { ...order, title: order.order_no ?? '' } })
        }
      />
    )}
  </HistoryList>
);

export const CustomerReturnHistory = () => (
  <HistoryList kind="returns" read={GET_CUSTOMER_RETURNS_ACTION} empty={language.no_returns_yet}>
    {(retur) => (
      <DocumentRow
        number={retur.return_no}
        subtitle={retur.freturn_date || '-'}
        status={<StatusBadge text={retur.status_desc} color={returnColor(retur.status_desc)} />}
        facts={[
          { label: language.total, value: retur.ftotal_amount },
          { label: language.customer, value: retur.customer_name },
        ]}
        onPress={() =>
          open({ screen: 'DETAIL_RETURN_ORDER_SCREEN', params: { ...retur, title: retur.return_no ?? '' } })
        }
      />
    )}
  </HistoryList>
);

export const CustomerItemHistory = () => (
  <HistoryList
    kind="product"
    read={GET_CUSTOMER_ITEMS_ACTION}
    file={{ name: 'Customer-Items', save: DOWNLOAD_CUSTOMER_ITEMS_ACTION }}
    empty={language.no_product_yet}
  >
    {(item) => (
      <DocumentRow
        left={<ImageFallback uri={item.photo_md} disabled style={styles.photo} />}
        number={[item.product_name || '-', item.product_variant_name].filter(Boolean).join(' - ')}
        subtitle={item.order_no || '-'}
        status={<StatusBadge text={String(readNumber(item.qty))} />}
        facts={[
          { label: language.total, value: item.famount },
          { label: language.avarage, value: item.fprice },
        ]}
        onPress={() =>
          open({ screen: 'DETAIL_ORDER_SCREEN', params: { ...item, title: item.order_no ?? '' } })
        }
      />
    )}
  </HistoryList>
);

const styles = StyleSheet.create({ photo: { width: 52, height: 52, borderRadius: 8 } });
