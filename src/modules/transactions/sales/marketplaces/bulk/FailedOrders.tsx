/*
 * Shows a warning with the number of orders that could not be saved, and a dialog that lists them
 * with their messages. The parent owns the list and this component owns only whether the dialog is
 * open. Closing the notice calls the parent's onClose, while closing the dialog merely hides it
 * and leaves the notice in place.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { MarketplaceOrder } from '@/actions/ServiceFacade';
import { Icon, Modal, Notice, Row, Touch, useStack } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import type { ManagedMarket } from '../markets';
import { MarketPicture } from '../ProductPicture';

/**
 * The order as the list knows it plus the reason it was not saved; without a message the row's
 * reason text is empty.
 */
export type FailedOrder = MarketplaceOrder & { message?: string };

type Props = {
  market: ManagedMarket;
  orders: FailedOrder[];
  onClose: () => void;
};

/** A notice that opens the orders a bulk save skipped, each with its reason. */
export function FailedOrders({ market, orders, onClose }: Props) {
  const { navigate } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  // Starts closed, so the failures appear first as a count and the dialog waits for a tap on the
  // notice's link.
  const [isOpen, setOpen] = useState(false);
  const { modMarketplace, modGlobal } = language;

  // Hides the dialog before navigating, so that it is not still open over the detail screen or on
  // return. The notice stays, since the parent's list is untouched, and the remaining failures can
  // be opened from it again.
  function open(dataOrder: MarketplaceOrder) {
    setOpen(false);
    navigate(`${market.prefix}_ORDER_DETAIL_SCREEN`, {
      title: modGlobal.orderDetails,
      dataOrder,
    });
  }

  return (
    <>
      <Notice kind="warning" text={counted(orders.length, 'modMarketplace.orderCantSave')} onClose={onClose}>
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
              title={market.summaryOf(order).number}
              left={<MarketPicture uri={order.image} logo={market.logo} />}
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

const styles = StyleSheet.create({
  dialog: { paddingVertical: SPACE.m },
  head: { flexDirection: 'row', alignItems: 'center', paddingLeft: SPACE.l, paddingRight: SPACE.s },
  title: { flex: 1 },
  list: { maxHeight: 320 },
  arrow: { width: 20 },
  orders: { paddingHorizontal: SPACE.l, paddingTop: SPACE.s },
});
