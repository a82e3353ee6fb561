import {
  ADD_ORDER_PAYMENT_ACTION,
  GET_ORDER_PAYMENT_ACTION,
  type OrderPaymentChoices,
  type OrderPaymentMode,
} from '@/actions/ServiceFacade';
import {
  FormScreen,
  Input,
  InputDate,
  RowsField,
  useBooking,
  useDraft,
  useParams,
  useRecord,
  type ListOption,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { formatWithLocale, sameId } from '@/utils';
import { modeText, paymentMarks } from './payment';

export function OrderPayment() {
  const { payable_amount, ...order } = useParams('TRANSACTION_NAVIGATOR', 'ORDER_PAYMENT_SCREEN');
  const { data, ...record } = useRecord<OrderPaymentChoices>(() => GET_ORDER_PAYMENT_ACTION(order.id), {
    key: order.id,
  });
  const draft = useDraft({
    date: formatWithLocale(),
    mode: { id: order.payment_mode_id } as ListOption & Partial<OrderPaymentMode>,
    bank: '',
    payee: '',
    reference: '',
    currency: { id: order.currency_id, value: order.currency_id } as ListOption,
    amount: payable_amount || '0',
  });
  const { mode: chosen, currency, ...typed } = draft.values;
  // The order names its method, but not the method's type.
  const mode = data?.payment_modes?.find(({ id }) => sameId(id, chosen.id)) ?? chosen;

  const book = useBooking(['order', order.id]);

  const save = () =>
    book(() =>
      ADD_ORDER_PAYMENT_ACTION({
        order_id: order.id,
        payment_amount: typed.amount,
        payment_currency_id: currency.id,
        payment_date: typed.date,
        payment_from_bank: typed.bank,
        payment_mode_id: mode.id,
        payment_payee: typed.payee,
        payment_ref: typed.reference,
        ...paymentMarks(order, mode),
      }),
    );

  return (
    <FormScreen onSave={save} saveTitle={language.add}>
      <InputDate title={language.paymentDate} value={typed.date} onChange={(date) => draft.set({ date })} />
      <RowsField
        title={language.paymentMethod}
        rows={{ ...record, data: data && (data.payment_modes ?? []) }}
        textOf={modeText}
        value={mode}
        onChange={(picked) => draft.set({ mode: picked })}
      />
      {mode.payment_type_id === 'BT' && (
        <>
          <Input title={language.bank} {...draft.text('bank')} />
          <Input title={language.modGlobal.accName} {...draft.text('payee')} />
        </>
      )}
      {mode.payment_type_id !== 'CS' && <Input title={language.paymentReff} {...draft.text('reference')} />}
      <RowsField
        title={language.currency}
        rows={{ ...record, data: data && (data.payment_currencies ?? []) }}
        textOf={({ name }) => name}
        value={currency}
        onChange={(picked) =>
          // The order's amount is one of its own currency.
          draft.set({ currency: picked, ...(!sameId(picked.id, currency.id) && { amount: '0' }) })
        }
      />
      <Input
        decimal
        currency={currency.id ? String(currency.id) : true}
        title={language.paymentAmount}
        {...draft.text('amount')}
      />
    </FormScreen>
  );
}
