/*
 * Puts a notice with the number of failed orders above a list, and opens a dialog that names each
 * one with its message. The caller owns the orders and removes the notice through `onClose`; only
 * whether the dialog is open is kept here. Choosing an order leads to its detail page, where the
 * cause can be looked into, and `reload` goes along as `returnData` to renew the list.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { BukalapakOrder } from '@/actions/ServiceFacade';
import { Icon, Modal, Notice, Row, Touch, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { BUKALAPAK } from '../markets';
import { MarketPicture } from '../ProductPicture';

type Props = {
  /**
   * `message` is the reason shown under an order's number; without one that line is empty.
   */
  orders: (BukalapakOrder & { message?: string })[];
  onClose: () => void;
  /** Brings the list around up to date. */
  reload: () => void;
};

/** Tells of the orders that could not be saved, and why. */
export function FailedOrders({ orders, onClose, reload }: Props) {
  const { navigate } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  // Separate from `onClose`: closing the dialog leaves the notice in place, so the list can be
  // opened again.
  const [isOpen, setOpen] = useState(false);
  const { modMarketplace, modGlobal } = language;

  // The dialog is closed before navigating, so that it neither covers the order's page nor stands
  // open on return.
  function open(dataOrder: BukalapakOrder) {
    setOpen(false);
    navigate('BUKALAPAK_ORDER_DETAIL_SCREEN', {
      title: modGlobal.orderDetails,
      dataOrder,
      returnData: reload,
    });
  }

  return (
    <>
      <Notice kind="warning" text={`${orders.length} ${modMarketplace.orderCantSave}`} onClose={onClose}>
        <Touch onPress={() => setOpen(true)}>
          <Text style={TextStyles.smallSemiBoldBlue}>{modMarketplace.viewList}</Text>
        </Touch>
      </Notice>
      <Modal isVisible={isOpen} onClose={() => setOpen(false)} backdropOpacity={0.4} style={styles.dialog}>
        <View style={styles.head}>
          <Text role="heading" style={[TextStyles.bold1, styles.title]}>
            {modMarketplace.orderFailedSave} ({orders.length})
          </Text>
          <Icon name="x" label="done" onPress={() => setOpen(false)} />
        </View>
        <ScrollView style={styles.list} contentContainerStyle={styles.orders}>
          {orders.map((order) => (
            <Row
              key={order.id}
              title={BUKALAPAK.looksOf(order).number}
              left={<MarketPicture uri={order.image} logo={BUKALAPAK.logo} />}
              right={<Icon name="chevron-right" size={20} container={styles.arrow} />}
              onPress={() => open(order)}
            >
              <Text style={TextStyles.regularSmallOrange}>{order.message}</Text>
            </Row>
          ))}
        </ScrollView>
      </Modal>
    </>
  );
}

/**
 * The height limit is on the list alone, so a long one scrolls while the heading and the close
 * icon stay in view.
 */
const styles = StyleSheet.create({
  dialog: { paddingVertical: SPACE.m },
  head: { flexDirection: 'row', alignItems: 'center', paddingLeft: SPACE.l, paddingRight: SPACE.s },
  title: { flex: 1 },
  list: { maxHeight: 320 },
  arrow: { width: 20 },
  orders: { paddingHorizontal: SPACE.l, paddingTop: SPACE.s },
});
