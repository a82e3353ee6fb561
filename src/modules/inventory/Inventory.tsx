import { config } from '@/actions/ServiceFacade';
import { screen, TabShell, useRights, type Tab } from '@/components/SharedComponents';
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
  const sells = can({ blocked_roles: [ROLES.PT.id] });
  const receives = can({ is_franchisor: true }) || can({ urls: config.settings.receivesTransfers });
  const tab = (name: string, title: string, module: string, shows: Tab['screen'], isOffered = true) => ({
    name,
    title,
    screen: shows,
    shown: isOffered && can({ permission: { module, feature: 'index' } }),
  });
  const { incomings, outgoings, productions, opname, movement, alertStock, modInventory } = language;
  return (
    <TabShell
      tabs={[
        tab('INCOMING_SCREEN', incomings, 'stock_in', screens.incomings),
        tab('OUTGOING_SCREEN', outgoings, 'stock_out_transfer', screens.outgoings, sells),
        tab('PRODUCTION_SCREEN', productions, 'production_stock', screens.productions),
        tab('OPNAME_SCREEN', opname, 'opname_stock', screens.opname, sells),
        tab(
          'OUTSTANDING_SCREEN',
          modInventory.outstandingStock,
          'stock_outstanding',
          screens.outstandings,
          sells && receives,
        ),
        tab('MOVEMENT_SCREEN', movement, 'stock_movement', screens.movement),
        tab(
          'STOCK_ALERT_SCREEN',
          alertStock,
          'stock_alert_emails',
          screens.alert,
          can({ blocked_roles: [ROLES.PT.id, ROLES.SS.id] }),
        ),
      ]}
    />
  );
}
