import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DecimalValue } from '@/actions/ServiceFacade';
import {
  FormScreen,
  Input,
  InputDate,
  useBooking,
  useDraft,
  type ListOption,
  type WriteResult,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { SPACE } from '@/theme';
import { formatWithLocale } from '@/utils';
import { AccountField } from './AccountField';

type Payment = { payment_date: string; payment_amount: DecimalValue };

type Props = {
  document: ['purchase' | 'purchaseReturn', Id];
  payable?: DecimalValue;
  accountTitle: string;
  accounts: ComponentProps<typeof AccountField>['accounts'];
  accountButton?: ReactNode;
  /** Extra fields, below the date. */
  children?: ReactNode;
  send: (account: ListOption, payment: Payment) => Promise<WriteResult>;
  reload?: () => void;
};

/** The payment of a purchase, or the refund of its return. */
export function PaymentForm({ document, payable, accounts, send, reload, ...props }: Props) {
  const book = useBooking(document);
  const { values, set, text } = useDraft({
    account: undefined as ListOption | undefined,
    payment_date: formatWithLocale(),
    payment_amount: payable || '0',
  });
  const { account, ...payment } = values;

  return (
    <FormScreen
      reload={reload}
      saveTitle={language.add}
      onSave={account && (() => book(() => send(account, payment)))}
    >
      <InputDate
        title={language.paymentDate}
        value={payment.payment_date}
        onChange={(payment_date) => set({ payment_date })}
      />
      {props.children}
      <View style={styles.row}>
        <View style={styles.account}>
          <AccountField
            title={props.accountTitle}
            accounts={accounts}
            value={account}
            onChange={(picked) => set({ account: picked })}
          />
        </View>
        {props.accountButton}
      </View>
      <Input decimal currency title={language.paymentAmount} {...text('payment_amount')} />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACE.s },
  account: { flex: 1, minWidth: 0 },
});
