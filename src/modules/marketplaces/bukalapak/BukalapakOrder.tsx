/*
 * Lists the Bukalapak orders under the chosen filter and offers the work on many orders at once
 * from the header menu. The filter is turned into a query for the paged list, and the same
 * filter's shop goes along to the bulk pages. Each page that may change orders also gets the
 * list's `reload` as `returnData`, so that it can bring this list up to date. Deleting takes one
 * step more: a second dialog asks how much to delete before the page opens.
 */
import { useState } from 'react';
import { config, GET_SALES_BUKALAPAK_ORDERS_ACTION, type ListQuery } from '@/actions/ServiceFacade';
import { closeThen, ModalOptions, usePagedList, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { HeaderMenu } from '../HeaderMenu';
import { BUKALAPAK } from '../markets';
import { OrderList } from '../OrderList';
import { readBukalapakShops } from '../shops';
import { useOrderFilter } from '../useOrderFilter';

/** The states that an order goes through on the marketplace; without a value it is any of them. */
const STATUSES: { id: number; name: string; value_status?: string }[] = [
  { id: 0, name: 'status_all' },
  { id: 1, name: 'marketplaces.stateNew', value_status: 'FP' },
  { id: 2, name: 'marketplaces.stateAccepted', value_status: 'accepted' },
  { id: 3, name: 'marketplaces.stateDelivered', value_status: 'delivered' },
  { id: 4, name: 'marketplaces.stateRemitted', value_status: 'remitted' },
  { id: 5, name: 'marketplaces.stateRejected', value_status: 'rejected' },
];

const useFilter = () => useOrderFilter({ readShops: readBukalapakShops, statuses: STATUSES });

/** Each condition keeps its number, whichever of the others are there. */
const condition = (index: number, column: string, text?: unknown, operator?: string): ListQuery =>
  text === undefined
    ? {}
    : {
        [`search_column[${index}]`]: column,
        [`search_text[${index}]`]: String(text),
        [`search_operator[${index}]`]: operator,
      };

/**
 * Only undefined leaves a condition out, so false or 0 is still sent, as text. With shop 7 and the
 * state "accepted" alone, the query has `search_text[0]` "7" and `search_text[2]` "accepted", and
 * nothing under 1, 3 and 4. The period needs two numbers because both of its ends are conditions
 * on `buy_date`.
 */
const queryOf = ({ shop, save, status, period }: ReturnType<typeof useFilter>): ListQuery => ({
  search: '',
  sort_column: 'id',
  sort_type: 'desc',
  ...condition(0, 'seller_bukalapak_id', shop?.store_seller_id),
  ...condition(1, 'status_save', save, '='),
  ...condition(2, 'status', status?.value_status, '='),
  ...condition(3, 'buy_date', period?.startDate, '>='),
  ...condition(4, 'buy_date', period?.endDate, '<='),
});

/** What has been ordered from the store on Bukalapak. */
export function BukalapakOrder() {
  const { navigate } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const filter = useFilter();
  const list = usePagedList(GET_SALES_BUKALAPAK_ORDERS_ACTION, { query: queryOf(filter) });
  const [isDeleting, setDeleting] = useState(false);

  const returnData = list.reload;
  // The bulk pages start from the shop chosen in the filter, but take over neither its state nor
  // its period.
  const chosen = { selectedStore: filter.selectedStore, returnData };
  // Navigation happens inside the callback of `withShops`, because the sync pages need the list of
  // shops as a parameter.
  const sync = (screen: 'BUKALAPAK_SYNC_ORDER_SCREEN' | 'BUKALAPAK_SYNC_PRODUCT_SCREEN') =>
    void filter.withShops((listStore) => navigate(screen, { listStore, returnData }));

  // The dialog is closed before navigating, so that it is not open on return. `delete_type`
  // decides on the next page whether the marketplace orders go too or only the sales made from
  // them.
  function remove(delete_type: 'delete_all' | 'delete_zemtak_only') {
    setDeleting(false);
    navigate('BUKALAPAK_BULK_DELETE_ORDER_SCREEN', { ...chosen, delete_type });
  }

  const texts = language.marketplaces;
  const sellerCentre = {
    option: texts.sellerCentre,
    icon: { name: 'globe' },
    handler: () => navigate('BUKALAPAK_SELLER_CENTER_SCREEN'),
  };
  return (
    <>
      <OrderList
        market={BUKALAPAK}
        list={list}
        filter={filter}
        onOpen={(dataOrder) =>
          navigate('BUKALAPAK_ORDER_DETAIL_SCREEN', {
            title: language.modGlobal.orderDetails,
            dataOrder,
            returnData,
          })
        }
      />
      <HeaderMenu
        options={[
          {
            option: texts.sync_order,
            icon: { name: 'refresh-cw' },
            handler: () => sync('BUKALAPAK_SYNC_ORDER_SCREEN'),
          },
          {
            option: texts.sync_product,
            icon: { name: 'package' },
            handler: () => sync('BUKALAPAK_SYNC_PRODUCT_SCREEN'),
          },
          {
            option: texts.save_order,
            icon: { name: 'save' },
            handler: () => navigate('BUKALAPAK_BULK_SAVE_ORDER_SCREEN', chosen),
          },
          {
            option: texts.download_receipt,
            icon: { name: 'download' },
            handler: () => navigate('BUKALAPAK_BULK_DOWNLOAD_RECEIPT_SCREEN', chosen),
          },
          {
            option: texts.delete_trans_modal,
            icon: { name: 'trash-2' },
            // The menu and the delete dialog must not overlap, so the opening goes through
            // `closeThen` with a delay instead of being done at once.
            handler: () => closeThen(undefined, () => setDeleting(true), BETWEEN_DIALOGS),
          },
          ...(config.settings.sellerCentrePage ? [sellerCentre] : []),
        ]}
      />
      <ModalOptions
        isShort
        isVisible={isDeleting}
        onClose={() => setDeleting(false)}
        options={[
          { option: texts.delete_trans_all, icon: { name: 'trash-2' }, handler: () => remove('delete_all') },
          {
            option: texts.delete_trans_zemtak_only,
            icon: { name: 'trash' },
            handler: () => remove('delete_zemtak_only'),
          },
        ]}
      />
    </>
  );
}

/**
 * In milliseconds. It may stand below the component because it is read only when a handler runs,
 * after the module has been evaluated.
 */
const BETWEEN_DIALOGS = 800;
