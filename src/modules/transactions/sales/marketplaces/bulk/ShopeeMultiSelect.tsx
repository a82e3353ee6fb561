/*
 * Provides the Shopee screens that save or delete several orders, both built on one shared
 * component. Picked orders are put into list order and handed to the send function of the screen.
 * A successful outcome leaves the screen, and any other goes to the selection's settle. Deletion
 * passes a question, so its button opens a confirmation first, while saving runs at once.
 */
import { useState } from 'react';
import {
  GET_SHOPEE_ORDERS_ACTION,
  POST_SHOPEE_DELETE_ORDER_BULK,
  POST_SHOPEE_SAVE_ORDER_BULK,
  type ListQuery,
  type ShopeeOrder,
} from '@/actions/ServiceFacade';
import { ModalConfirmDelete, useBulkPicks, usePagedList, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { IMG_NO_ORDER_MARKETPLACE } from '@/theme';
import { isOn, sameId } from '@/utils';
import { SHOPEE } from '../markets';
import { BulkOrders } from './BulkOrders';

type Props = {
  query?: ListQuery;
  title: string;
  /**
   * Limits which orders can be picked; the deletion screen leaves it out.
   */
  canPick?: (order: ShopeeOrder) => boolean;
  /** Confirms a deletion before it is sent. */
  question?: string;
  send: (orders: ShopeeOrder[]) => Promise<{ status: boolean; isUncertain?: boolean }>;
};

function ShopeeMultiSelect({ query, title, canPick, question, send }: Props) {
  const stack = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const list = usePagedList(GET_SHOPEE_ORDERS_ACTION, {
    query: { search: '', ...query },
    reloadOnFocus: true,
  });
  const [isAsking, setAsking] = useState(false);
  // Infinity lifts the cap on picks, where useBulkOrders stops at 20.
  const picks = useBulkPicks<ShopeeOrder>(list, Infinity, ({ id }) => id);

  // Empties the selection before reloading, so no pick outlives the rows it was made from.
  function refresh() {
    picks.setPicked([]);
    list.refresh();
  }

  async function run() {
    // In the order of the list, which may have fewer pages by now.
    const placeOf = (order: ShopeeOrder) => list.items.findIndex(({ id }) => sameId(id, order.id));
    // The copy keeps sort from reordering the selection's own array. An order no longer in the
    // list gets place -1 and goes first: places 4, -1 and 0 are sent as -1, 0, 4.
    const outcome = await send([...picks.picked].sort((one, other) => placeOf(one) - placeOf(other)));
    if (outcome.status) stack.goBack();
    else picks.settle(outcome);
  }

  return (
    <>
      <BulkOrders
        market={SHOPEE}
        list={{ ...list, refresh }}
        picks={picks}
        canPick={canPick}
        empty={language.modMarketplace.zudeNoOrder}
        emptyPicture={IMG_NO_ORDER_MARKETPLACE}
        title={title}
        onPress={question ? () => setAsking(true) : run}
      />
      <ModalConfirmDelete
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        delay={350}
        onConfirm={() => void run()}
        text={question}
      />
    </>
  );
}

/**
 * Repeats the query's condition on the order itself, so a row whose status_save is on cannot be
 * picked even if it is listed.
 */
const isUnsaved = ({ status_save }: ShopeeOrder) => !isOn(status_save);

export const ShopeeOrderMultiSelectSave = () => (
  <ShopeeMultiSelect
    query={{ search_column: 'status_save', search_text: '0' }}
    title={language.save_order}
    canPick={isUnsaved}
    send={(orders) => POST_SHOPEE_SAVE_ORDER_BULK(orders.map(({ id, shop_id }) => ({ id, shop_id })))}
  />
);

/**
 * Has no query and no canPick, so saved and unsaved orders can both be picked for deletion.
 */
export const ShopeeOrderMultiSelectDelete = () => (
  <ShopeeMultiSelect
    title={language.delete_order}
    question={language.modMarketplace.deleteOrderConfirm}
    send={(orders) =>
      POST_SHOPEE_DELETE_ORDER_BULK(
        orders.map(({ id, shop_id }) => ({ id, only_delete_order_zemtak: 0, shop_id })),
      )
    }
  />
);
