import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ModalConfirmDelete, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import type { ManagedMarket } from '../markets';
import { SearchableBulkOrders } from './BulkOrders';
import { useBulkOrders } from './useBulkOrders';

/** Deletes several marketplace orders, or only the sales orders made from them. */
export function BulkDelete({ market }: { market: ManagedMarket }) {
  const { selectedStore, delete_type } = useParams(
    'MARKETPLACE_SALES_NAVIGATOR',
    `${market.prefix}_BULK_DELETE_ORDER_SCREEN`,
  );
  const onlySales = delete_type === 'delete_zemtak_only';
  const { list, picks } = useBulkOrders(market, {
    shop: selectedStore,
    isSaved: onlySales || undefined,
    isForDelete: true,
  });
  const [isAsking, setAsking] = useState(false);

  async function remove() {
    const { deleted = [], ...outcome } = await market.api.deleteOrders(picks.picked, onlySales);
    picks.untick(deleted);
    picks.settle(outcome);
  }

  const { modMarketplace, modGlobal } = language;
  return (
    <>
      <SearchableBulkOrders
        market={market}
        list={list}
        picks={picks}
        title={modMarketplace.deleteOrder}
        onPress={() => setAsking(true)}
      />
      <ModalConfirmDelete
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        delay={500}
        onConfirm={() => void remove()}
        btnNoText={modGlobal.cancel}
        btnYesText={modGlobal.yesDelete}
        content={() => (
          <View style={styles.question}>
            <Text numberOfLines={2} style={[TextStyles.bold1, styles.text]}>
              {modMarketplace.deleteOrderConfirm}
            </Text>
            {onlySales && (
              <Text style={[TextStyles.regular, styles.text]}>{modMarketplace.deleteOrderOnlyZmt}</Text>
            )}
          </View>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({ question: { gap: SPACE.s }, text: { textAlign: 'center' } });
