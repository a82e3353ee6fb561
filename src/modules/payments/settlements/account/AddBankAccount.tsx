import { CREATE_BANK_ACTION, GET_BANK_ACTION, type ListQuery } from '@/actions/ServiceFacade';
import { useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NewAccountForm } from '../../NewAccountForm';

const readBanks = ({ search = '' }: ListQuery) => GET_BANK_ACTION('name', 'asc', 1, 1000, String(search));

export function AddBankAccount() {
  const { goBack } = useStack('SETTLEMENT_NAVIGATOR');
  const { modGlobal, modSettlement } = language;
  return (
    <NewAccountForm
      readBanks={readBanks}
      holder={modGlobal.accOwnerName}
      notice={modSettlement.nameNoSure}
      saveTitle={modGlobal.apply}
      missing={modSettlement.filledMessage}
      question={modSettlement.pasConfirm}
      onSave={({ bank, branch, accountName, accountNo }, password) =>
        CREATE_BANK_ACTION({
          bank_swift_id: bank?.id ?? '',
          bank_account_name: accountName,
          bank_account_no: accountNo,
          bank_account_branch: branch,
          password,
        })
      }
      onSaved={goBack}
    />
  );
}
