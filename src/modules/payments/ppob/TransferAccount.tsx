import { GET_PPOB_BANK_ACTION, type PPOBTransferAccount } from '@/actions/ServiceFacade';
import { EmptyOrError, SkletonView, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { ic_bca } from '@/theme';
import { InfoBankTopup } from './widgets';

export function TransferAccount({ nominal }: { nominal: number }) {
  const { data, phase, reload } = useRecord<PPOBTransferAccount[]>(() => GET_PPOB_BANK_ACTION());
  if (phase === 'loading') return <SkletonView style={{ height: 164, borderRadius: 10 }} />;
  const [account] = data ?? [];
  if (!account) return <EmptyOrError text={language.loadFailed} onRetry={() => void reload()} />;
  return (
    <InfoBankTopup
      logoBank={ic_bca}
      namaBank={account.bt_bank_name}
      atasNama={account.bt_account_name}
      norek={account.bt_account_no}
      nominal={nominal}
    />
  );
}
