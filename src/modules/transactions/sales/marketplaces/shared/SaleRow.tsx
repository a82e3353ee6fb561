/*
 * Shows the sales order that belongs to a marketplace order as one row with its invoice number and
 * status. A press hands the whole order to openSalesOrder, which does nothing when the order has
 * no `order_id_zemtak`.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text } from 'react-native';
import type { MarketplaceOrder, OrderStatus } from '@/actions/ServiceFacade';
import { Icon, StatusBadge, Touch } from '@/components/SharedComponents';
import { textOf, type TextKey } from '@/languages';
import { GRAY3, GRAY_DARK, GREEN1, IcZemtak, RED, SPACE, TextStyles } from '@/theme';
import { openSalesOrder } from './openSalesOrder';

/**
 * The Record type makes the compiler ask for an entry here whenever OrderStatus gains a code.
 * Codes A, S and T share one colour and differ only in text.
 */
export const SALE_STATUSES: Record<OrderStatus, { text: TextKey; color: string }> = {
  P: { text: 'modGlobal.pending', color: '#FF931E' },
  A: { text: 'modGlobal.confirmed', color: '#2BC5F4' },
  S: { text: 'modGlobal.shipping2', color: '#2BC5F4' },
  T: { text: 'modGlobal.shipped', color: '#2BC5F4' },
  Z: { text: 'modGlobal.completed', color: GREEN1 },
  X: { text: 'cancelled', color: RED },
};

/** Links to the sales order made from a marketplace order. */
export function SaleRow({ order }: { order: MarketplaceOrder }) {
  // The cast does not check the value. A missing or unlisted code finds no entry, so `status` is
  // undefined and the badge is left out.
  const status = SALE_STATUSES[order.status_code_zemtak as OrderStatus];
  return (
    <Touch onPress={() => openSalesOrder(order)} style={styles.sale}>
      <Image source={IcZemtak} contentFit="contain" style={styles.logo} />
      <Text style={[TextStyles.semiBold, styles.number]}>{order.invoice_zemtak || '-'}</Text>
      {status && <StatusBadge text={textOf(status.text)} color={status.color} />}
      <Icon name="chevron-right" color={GRAY_DARK} container={styles.arrow} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  sale: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  logo: { width: 28, height: 28 },
  number: { flex: 1 },
  arrow: { width: 20 },
});
