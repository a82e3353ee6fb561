import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DecimalValue } from '@/actions/ServiceFacade';
import {
  FormScreen,
  Input,
  InputDate,
  Notice,
  useDraft,
  useToday,
  type ListOption,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE } from '@/theme';
import { AccountField } from './AccountField';

type Payment = { payment_date: string; payment_amount: DecimalValue };

type Props<Document> = {
  /** The purchase or return. */
  document: LoadedRecord<Document>;
  /** What is left to pay. */
  restOf: (document: Document) => number;
  isPaid: (document: Document) => boolean;
  accountTitle: string;
  accounts: ComponentProps<typeof AccountField>['accounts'];
  accountButton?: ReactNode;
  /** Extra fields, below the date. */
  children?: ReactNode;
  onPay: (account: ListOption, payment: Payment, seen: Document) => Promise<{ status: boolean }>;
};

/** The payment of a purchase, or the refund of its return. */
export function PaymentForm<Document>({ document, accounts, onPay, ...props }: Props<Document>) {
  const { data } = document;
  const today = useToday();
  const { values, set, text } = useDraft({
    account: undefined as ListOption | undefined,
    payment_date: '',
    payment_amount: (data ? props.restOf(data) : 0) as DecimalValue,
  });
  const { account, ...chosen } = values;
  const payment = { ...chosen, payment_date: chosen.payment_date || today };
  const isPaid = data !== undefined && props.isPaid(data);

  return (
    <FormScreen
      isStep
      record={document}
      saveTitle={language.add}
      onSave={account && data && !isPaid ? () => onPay(account, payment, data) : undefined}
    >
      {isPaid && <Notice text={language.paid} />}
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
