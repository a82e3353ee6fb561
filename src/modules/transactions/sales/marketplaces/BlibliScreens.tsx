/*
 * Binds the shared marketplace screens to the BLIBLI market, so that each can be used as a screen
 * without props. What sets this marketplace apart comes from that one object, except for the texts
 * and the product request given to the pairing screen.
 */
import { GET_SALES_BLIBLI_PRODUCT_ACTION } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { BulkDelete } from './bulk/BulkDelete';
import { BulkSave } from './bulk/BulkSave';
import { BLIBLI } from './markets';
import { StandardConnectProduct } from './pairing/StandardConnectProduct';
import { StandardOrderDetail } from './StandardOrderDetail';
import { StandardOrderList } from './StandardOrderList';
import { SyncOrders, SyncProducts } from './sync/MarketSync';

export const BlibliOrder = () => <StandardOrderList market={BLIBLI} />;
export const BlibliOrderDetail = () => <StandardOrderDetail market={BLIBLI} />;
export const BlibliSyncOrder = () => <SyncOrders market={BLIBLI} />;
export const BlibliSyncProduct = () => <SyncProducts market={BLIBLI} />;
export const BlibliBulkSaveOrder = () => <BulkSave market={BLIBLI} />;
export const BlibliBulkDeleteOrder = () => <BulkDelete market={BLIBLI} />;

/**
 * Passes its own `readProduct` action, along with the label for the SKU and the notice about
 * differing stock.
 */
export const BlibliOrderConnectProduct = () => (
  <StandardConnectProduct
    market={BLIBLI}
    skuLabel={language.modGlobal.sku}
    stockNotice={language.modMarketplace.diffStockBlibliFound}
    readProduct={GET_SALES_BLIBLI_PRODUCT_ACTION}
  />
);
