import { GET_PPOB_LIST_BANK_ACTION, PPOB_ADD_BANK_ACTION } from '@/actions/ServiceFacade';
import { useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NewAccountForm } from '../NewAccountForm';

export function AddBank() {
  const { popTo } = useStack('PPOB_NAVIGATOR');
  return (
    <NewAccountForm
      readBanks={GET_PPOB_LIST_BANK_ACTION}
      question={language.modMarketplace.bankMakeSure}
      keepsPassword
      onSave={({ bank, branch, accountName, accountNo }, password) =>
        PPOB_ADD_BANK_ACTION({
          bank_id: bank?.id ?? '',
          branch,
          bank_owner_name: accountName,
          bank_account_number: accountNo,
          password,
        })
      }
      onSaved={() => popTo('PPOB_WITHDRAW')}
    />
  );
}
