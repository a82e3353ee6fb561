/*
 * Builds the header menu of an order list and the second sheet that asks what to delete. Entries
 * navigate to screens whose names start with the market's prefix, so a prefix of LAZADA gives
 * LAZADA_SYNC_ORDER_SCREEN. The bulk screens receive the store chosen in the filter, while the
 * sync screens receive a list of shops.
 */
import { useState } from 'react';
import { afterDialog, ModalOptions, useStack, type SheetOption } from '@/components/SharedComponents';
import { language } from '@/languages';
import { HeaderMenu, menuEntry } from './shared/HeaderMenu';
import type { ManagedMarket } from './markets';
import type { OrderFilter } from './useOrderFilter';

type Props = {
  /**
   * Its prefix must have matching sync, save and delete screens in the navigator.
   */
  market: ManagedMarket;
  filter: OrderFilter;
  /** The marketplace's own entries: bulk actions go before "delete", links after it. */
  bulkActions?: SheetOption[];
  links?: SheetOption[];
};

/** The order list's header menu: sync, bulk save and bulk delete. */
export function OrderMenu({ market, filter, bulkActions = [], links = [] }: Props) {
  const { navigate } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const [isDeleting, setDeleting] = useState(false);
  const { prefix } = market;
  // Holds only the store: the dates and the other filters are not passed to the bulk screens.
  const bulkParams = { selectedStore: filter.selectedStore };

  // Navigates from within the `withShops` callback, because the sync screen needs the shops it
  // delivers.
  const sync = (subject: 'ORDER' | 'PRODUCT') =>
    void filter.withShops((listStore) => navigate(`${prefix}_SYNC_${subject}_SCREEN`, { listStore }));

  // Closes the sheet before leaving, so that it is not still open when the user comes back to the
  // list.
  function remove(delete_type: 'delete_all' | 'delete_zemtak_only') {
    setDeleting(false);
    navigate(`${prefix}_BULK_DELETE_ORDER_SCREEN`, { ...bulkParams, delete_type });
  }

  const texts = language.marketplaces;
  // The delete entry opens its sheet through `afterDialog` instead of directly, since the menu it
  // was tapped in is itself a dialog.
  return (
    <>
      <HeaderMenu
        options={[
          menuEntry(texts.sync_order, 'refresh-cw', () => sync('ORDER')),
          menuEntry(texts.sync_product, 'package', () => sync('PRODUCT')),
          menuEntry(texts.save_order, 'save', () => navigate(`${prefix}_BULK_SAVE_ORDER_SCREEN`, bulkParams)),
          ...bulkActions,
          menuEntry(texts.delete_trans_modal, 'trash-2', () => afterDialog(() => setDeleting(true), 800)),
          ...links,
        ]}
      />
      <ModalOptions
        fitsContent
        isVisible={isDeleting}
        onClose={() => setDeleting(false)}
        options={[
          menuEntry(texts.delete_trans_all, 'trash-2', () => remove('delete_all')),
          menuEntry(texts.delete_trans_zemtak_only, 'trash', () => remove('delete_zemtak_only')),
        ]}
      />
    </>
  );
}
