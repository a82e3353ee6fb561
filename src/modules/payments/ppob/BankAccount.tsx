import { useParams, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { AccountPage } from '../AccountPage';

export function BankAccount() {
  const { data } = useParams('PPOB_NAVIGATOR', 'PPOB_ACCOUNT_BANK');
  const { navigate } = useStack('PPOB_NAVIGATOR');
  return (
    <AccountPage
      bank={data.bank_name}
      branch={data.branch}
      holder={data.bank_owner_name}
      holderLabel={language.modGlobal.accName}
      number={data.bank_account_number}
      question={language.modMarketplace.bankAccRep}
      onMore={() => navigate('PPOB_CHANGE_ACCOUNT_BANK')}
    />
  );
}
