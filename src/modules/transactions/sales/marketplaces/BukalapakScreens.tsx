/*
 * Binds the shared sync, bulk save and bulk delete screens to the BUKALAPAK market, so that each
 * can be used without props.
 */
import { BulkDelete } from './bulk/BulkDelete';
import { BulkSave } from './bulk/BulkSave';
import { BUKALAPAK } from './markets';
import { SyncOrders, SyncProducts } from './sync/MarketSync';

export const BukalapakSyncOrder = () => <SyncOrders market={BUKALAPAK} />;
export const BukalapakSyncProduct = () => <SyncProducts market={BUKALAPAK} />;
export const BukalapakBulkSaveOrder = () => <BulkSave market={BUKALAPAK} />;
export const BukalapakBulkDeleteOrder = () => <BulkDelete market={BUKALAPAK} />;
