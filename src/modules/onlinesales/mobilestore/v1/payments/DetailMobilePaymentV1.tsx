import {
  DELETE_MOBILE_PAY_METHOD_V1_ACTION,
  EDIT_MOBILE_PAY_METHOD_V1_ACTION,
  GET_MOBILE_PAY_METHOD_V1_DETAIL_ACTION,
} from '@/actions/ServiceFacade';
import {
  DetailForm,
  PAYMENT_CHOICES,
  paymentBody,
  paymentValues,
  useDraft,
  useMay,
  useParams,
  useRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { readBanks, readCurrencies, readPaymentKinds, useChoices } from '../choices';
import { PaymentFields } from './PaymentFields';

const saveMethod = update(EDIT_MOBILE_PAY_METHOD_V1_ACTION, {
  read: (id: Id) => GET_MOBILE_PAY_METHOD_V1_DETAIL_ACTION(id),
  values: paymentValues,
  body: (values, { payment_type_id }) => paymentBody(payment_type_id, values),
  choices: PAYMENT_CHOICES,
});

export function DetailMobilePaymentV1() {
  const { id, ...params } = useParams('MOBILE_STORE_NAVIGATOR', 'DETAIL_MOBILE_PAYMENT_V1_SCREEN');
  const kinds = useChoices(params.listPaymentMethod, readPaymentKinds);
  const banks = useChoices(params.all_bank, readBanks);
  const currencies = useChoices(params.currency, readCurrencies);
  const method = useRecord(() => GET_MOBILE_PAY_METHOD_V1_DETAIL_ACTION(id), { key: id, onFocus: true });
  const draft = useDraft(paymentValues(method.data));
  const { payment_type_id: kind = '', payment_type = '' } = method.data ?? {};
  const may = useMay('mobile_store_payment');
  const isLocked = !may('update');
  return (
    <DetailForm
      isLocked={isLocked}
      record={method}
      onSave={() => saveMethod(draft, id)}
      onDelete={may('destroy') ? () => DELETE_MOBILE_PAY_METHOD_V1_ACTION(id) : undefined}
      question={language.delete_confirm}
    >
      <PaymentFields
        kind={kind}
        draft={draft}
        kinds={kinds.data ?? [{ id: kind, value: payment_type }]}
        banks={banks}
        currencies={currencies.data}
        disabled={isLocked}
      />
    </DetailForm>
  );
}
