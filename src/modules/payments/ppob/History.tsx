import { screen, TabShell } from '@/components/SharedComponents';
import { language } from '@/languages';

const topUps = screen(() => import('./HistoryLists'), 'TopUpList');
const withdrawals = screen(() => import('./HistoryLists'), 'WithdrawList');

export function History() {
  const { topUp, withdraw } = language.modMarketplace;
  return (
    <TabShell
      tabs={[
        { name: 'PPOB_HISTORY_TOPUP_SCREEN', title: topUp, screen: topUps },
        { name: 'PPOB_HISTORY_WITHDRAW_SCREEN', title: withdraw, screen: withdrawals },
      ]}
    />
  );
}
