import { UPDATE_RETURN_PAYMENT_ACTION } from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useAccounts } from '../payment/AccountField';
import { PaymentForm } from '../payment/PaymentForm';

export function ReturnPayment() {
  const { id, payable_amount, reload } = useParams('TRANSACTION_NAVIGATOR', 'RETURN_PAYMENT_SCREEN');
  const accounts = useAccounts();
  return (
    <PaymentForm
      document={['purchaseReturn', id]}
      payable={payable_amount}
      accountTitle={language.paymentAccount}
      accounts={accounts}
      send={(account, payment) => UPDATE_RETURN_PAYMENT_ACTION({ id, account_id: account.id, ...payment })}
      reload={reload}
    />
  );
}
