/*
 * Lets the seller pick orders, asks for confirmation and deletes them in one request. The
 * `delete_type` from the navigation sets the mode for everything here: which orders are listed,
 * what the question says and which flag goes with each order. `useBukalapakBulk` supplies the list
 * and the picks, and its `done` is called once the deletion has succeeded.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { POST_SALES_BUKALAPAK_BULK_DELETE_ACTION } from '@/actions/ServiceFacade';
import { closeThen, ConfirmDialog, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { BUKALAPAK } from '../markets';
import { BulkOrders } from './BulkOrders';
import { useBukalapakBulk } from './useBukalapakBulk';

/** The dialog is gone before the busy overlay comes. */
const AFTER_DIALOG = 500;

/** Deletes several orders on Bukalapak, or only what was made of them in the store's own sales. */
export function BukalapakBulkDeleteOrder() {
  const { selectedStore, delete_type, returnData } = useParams(
    'MARKETPLACE_SALES_NAVIGATOR',
    'BUKALAPAK_BULK_DELETE_ORDER_SCREEN',
  );
  const onlySales = delete_type === 'delete_zemtak_only';
  // `isSaved` becomes true or undefined, never false. False is a filter of its own, which the bulk
  // save page uses, so passing `onlySales` as it is would narrow the list when everything may be
  // deleted.
  const { list, picks, done } = useBukalapakBulk({
    shop: selectedStore,
    shopColumn: 'store_seller_id',
    isSaved: onlySales || undefined,
    reload: returnData,
  });
  const [isAsking, setAsking] = useState(false);

  // Each order carries its own seller id, since the picks may come from different shops. The flag
  // is 1 to delete only the sale and 0 to delete the order as well.
  async function remove() {
    const { status } = await POST_SALES_BUKALAPAK_BULK_DELETE_ACTION(
      picks.picked.map(({ id, seller_bukalapak_id }) => ({
        id,
        store_seller_id: seller_bukalapak_id,
        only_delete_order_zemtak: onlySales ? 1 : 0,
      })),
    );
    // After a failure nothing is reset here, so the same picks can be sent again.
    if (status) done();
  }

  const { modMarketplace, modGlobal } = language;
  return (
    <>
      <BulkOrders
        market={BUKALAPAK}
        list={list}
        picks={picks}
        search
        mostAtOnce={15}
        empty={modGlobal.notFound}
        title={modMarketplace.deleteOrder}
        onPress={() => setAsking(true)}
      />
      <ConfirmDialog
        kind="delete"
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        onConfirm={() => closeThen(undefined, () => void remove(), AFTER_DIALOG)}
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
