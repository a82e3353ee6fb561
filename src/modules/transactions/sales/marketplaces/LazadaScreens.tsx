/*
 * Binds the shared marketplace screens to the LAZADA market. Most of them need nothing more; the
 * order list adds a bulk print entry to its menu, the detail page adds LazadaOrderActions, and the
 * pairing screen gets its own texts.
 */
import { useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BulkDelete } from './bulk/BulkDelete';
import { BulkSave } from './bulk/BulkSave';
import { LazadaOrderActions } from './lazada/LazadaOrderActions';
import { LAZADA } from './markets';
import { StandardConnectProduct } from './pairing/StandardConnectProduct';
import { menuEntry } from './shared/HeaderMenu';
import { StandardOrderDetail } from './StandardOrderDetail';
import { StandardOrderList } from './StandardOrderList';
import { SyncOrders, SyncProducts } from './sync/MarketSync';

/**
 * A function with a body because it needs the navigator. The parameters that StandardOrderList
 * hands to `bulkActions` go on unchanged to the print screen.
 */
export function LazadaOrder() {
  const { navigate } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  return (
    <StandardOrderList
      market={LAZADA}
      bulkActions={(params) => [
        menuEntry(language.headings.printOrders, 'printer', () =>
          navigate('LAZADA_BULK_PRINT_ORDER_SCREEN', params),
        ),
      ]}
    />
  );
}

/**
 * The actions are a function of the order, so they are built from the order that the detail page
 * supplies.
 */
export const LazadaOrderDetail = () => (
  <StandardOrderDetail market={LAZADA} actions={(order) => <LazadaOrderActions order={order} />} />
);

export const LazadaSyncOrder = () => <SyncOrders market={LAZADA} />;
export const LazadaSyncProduct = () => <SyncProducts market={LAZADA} />;
export const LazadaBulkSaveOrder = () => <BulkSave market={LAZADA} />;
export const LazadaBulkDeleteOrder = () => <BulkDelete market={LAZADA} />;

/**
 * No `readProduct` is passed here, so StandardConnectProduct works without a product request from
 * this screen.
 */
export const LazadaOrderConnectProduct = () => (
  <StandardConnectProduct
    market={LAZADA}
    skuLabel={language.modMarketplace.lazadaSystemSKU}
    stockNotice={language.modMarketplace.diffStockLzdFound}
  />
);
