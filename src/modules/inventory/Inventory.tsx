import { config } from '@/actions/ServiceFacade';
import { screen, TabShell, useRights } from '@/components/SharedComponents';
import { ROLES } from '@/constants';
import { language } from '@/languages';

const documents = () => import('./lists/Documents');
const screens = {
  incomings: screen(documents, 'InventoryIncomings'),
  outgoings: screen(documents, 'InventoryOutgoings'),
  productions: screen(documents, 'InventoryProductions'),
  opname: screen(documents, 'InventoryOpname'),
  outstandings: screen(() => import('./lists/InventoryOutstandings'), 'InventoryOutstandings'),
  movement: screen(() => import('./movement/InventoryMovement'), 'InventoryMovement'),
  alert: screen(() => import('./InventoryStockAlert'), 'InventoryStockAlert'),
};

export function Inventory() {
  const can = useRights();
  const sees = (module: string) => can({ permission: { module, feature: 'index' } });
  const sells = can({ blocked_roles: [ROLES.PT.id] });
  const receives = can({ is_franchisor: true }) || can({ urls: config.settings.receivesTransfers });
  return (
    <TabShell
      tabs={[
        {
          name: 'INCOMING_SCREEN',
          title: language.incomings,
          screen: screens.incomings,
          shown: sees('stock_in'),
        },
        {
          name: 'OUTGOING_SCREEN',
          title: language.outgoings,
          screen: screens.outgoings,
          shown: sells && sees('stock_out_transfer'),
        },
        {
          name: 'PRODUCTION_SCREEN',
          title: language.productions,
          screen: screens.productions,
          shown: sees('production_stock'),
        },
        {
          name: 'OPNAME_SCREEN',
          title: language.opname,
          screen: screens.opname,
          shown: sells && sees('opname_stock'),
        },
        {
          name: 'OUTSTANDING_SCREEN',
          title: language.modInventory.outstandingStock,
          screen: screens.outstandings,
          shown: sells && receives && sees('stock_outstanding'),
        },
        {
          name: 'MOVEMENT_SCREEN',
          title: language.movement,
          screen: screens.movement,
          shown: sees('stock_movement'),
        },
        {
          name: 'STOCK_ALERT_SCREEN',
          title: language.alertStock,
          screen: screens.alert,
          shown: can({ blocked_roles: [ROLES.PT.id, ROLES.SS.id] }) && sees('stock_alert_emails'),
        },
      ]}
    />
  );
}
