import { useParams, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { AccountPage } from '../../AccountPage';

export function DetailSettlementBankAccount() {
  const { settlementAccount: account } = useParams(
    'SETTLEMENT_NAVIGATOR',
    'DETAIL_SETTLEMENT_BANK_ACCOUNT_SCREEN',
  );
  const { navigate } = useStack('SETTLEMENT_NAVIGATOR');
  const { modGlobal, modSettlement } = language;
  return (
    <AccountPage
      intro={modSettlement.bankAccDesc}
      bank={account.bank_name}
      branch={account.bank_account_branch}
      holder={account.bank_account_name}
      holderLabel={modGlobal.accOwnerName}
      number={account.bank_account_no}
      question={modSettlement.bankRepProcedureDesc}
      onMore={() => navigate('CHANGE_BANK_PROCEDURE_SCREEN')}
    />
  );
}
