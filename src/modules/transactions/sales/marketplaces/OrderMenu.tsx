import { useState } from 'react';
import { afterDialog, ModalOptions, useStack, type SheetOption } from '@/components/SharedComponents';
import { language } from '@/languages';
import { HeaderMenu } from './shared/HeaderMenu';
import type { ManagedMarket } from './markets';
import type { OrderFilter } from './useOrderFilter';

type Props = {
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
  const bulkParams = { selectedStore: filter.selectedStore };

  const sync = (subject: 'ORDER' | 'PRODUCT') =>
    void filter.withShops((listStore) => navigate(`${prefix}_SYNC_${subject}_SCREEN`, { listStore }));

  function remove(delete_type: 'delete_all' | 'delete_zemtak_only') {
    setDeleting(false);
    navigate(`${prefix}_BULK_DELETE_ORDER_SCREEN`, { ...bulkParams, delete_type });
  }

  const texts = language.marketplaces;
  return (
    <>
      <HeaderMenu
        options={[
          { option: texts.sync_order, icon: { name: 'refresh-cw' }, handler: () => sync('ORDER') },
          { option: texts.sync_product, icon: { name: 'package' }, handler: () => sync('PRODUCT') },
          {
            option: texts.save_order,
            icon: { name: 'save' },
            handler: () => navigate(`${prefix}_BULK_SAVE_ORDER_SCREEN`, bulkParams),
          },
          ...bulkActions,
          {
            option: texts.delete_trans_modal,
            icon: { name: 'trash-2' },
            handler: () => afterDialog(() => setDeleting(true), 800),
          },
          ...links,
        ]}
      />
      <ModalOptions
        fitsContent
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
