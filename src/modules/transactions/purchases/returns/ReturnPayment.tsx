import { UPDATE_RETURN_PAYMENT_ACTION } from '@/actions/ServiceFacade';
import {
  FormScreen,
  Input,
  InputDate,
  submitTo,
  useDraft,
  useParams,
  type ListOption,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { formatWithLocale } from '@/utils';
import { AccountField, useAccounts } from '../payment/AccountField';

/** Takes down what a supplier has paid back for a return, and into which account. */
export function ReturnPayment() {
  const { id, payable_amount, reload } = useParams('TRANSACTION_NAVIGATOR', 'RETURN_PAYMENT_SCREEN');
  const accounts = useAccounts();
  const { values, set, text } = useDraft({
    account: undefined as ListOption | undefined,
    payment_date: formatWithLocale(),
    payment_amount: payable_amount || '0',
  });
  const { account, ...payment } = values;
  return (
    <FormScreen
      reload={reload}
      saveTitle={language.add}
      onSave={
        account &&
        (() =>
          submitTo(['purchaseReturn', id], () =>
            UPDATE_RETURN_PAYMENT_ACTION({ id, account_id: account.id, ...payment }),
          ))
      }
    >
      <InputDate
        title={language.paymentDate}
        value={payment.payment_date}
        onChange={(payment_date) => set({ payment_date })}
      />
      <AccountField
        title={language.paymentAccount}
        accounts={accounts}
        value={account}
        onChange={(picked) => set({ account: picked })}
      />
      <Input decimal currency title={language.paymentAmount} {...text('payment_amount')} />
    </FormScreen>
  );
}
