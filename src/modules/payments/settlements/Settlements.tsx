import { screen, TabShell, useRights } from '@/components/SharedComponents';
import { language } from '@/languages';

const funds = screen(() => import('./SettlementFunds'), 'SettlementFunds');
const online = screen(() => import('./SettlementOnline'), 'SettlementOnline');

export function Settlements() {
  const can = useRights();
  const sees = (module: string) => can({ permission: { module, feature: 'index' } });
  return (
    <TabShell
      tabs={[
        {
          name: 'FUNDS_DISBURSMENT_SCREEN',
          title: language.fundsDisbursment,
          screen: funds,
          shown: sees('sub_settlement'),
        },
        {
          name: 'ONLINE_SALES_SCREEN',
          title: language.onlineSales,
          screen: online,
          shown: sees('settlement_online_order'),
        },
      ]}
    />
  );
}
