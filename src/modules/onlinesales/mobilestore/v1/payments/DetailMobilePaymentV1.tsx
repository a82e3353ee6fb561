import {
  DELETE_MOBILE_PAY_METHOD_V1_ACTION,
  EDIT_MOBILE_PAY_METHOD_V1_ACTION,
  GET_MOBILE_PAY_METHOD_V1_DETAIL_ACTION,
  type OnlinePaymentMethod,
} from '@/actions/ServiceFacade';
import { paymentBody, paymentValues, useDraft, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { AppDetail } from '../AppDetail';
import { readBanks, readCurrencies, readPaymentKinds, useChoices } from '../choices';
import { PaymentFields } from './PaymentFields';

export function DetailMobilePaymentV1() {
  const { id, ...params } = useParams('MOBILE_STORE_NAVIGATOR', 'DETAIL_MOBILE_PAYMENT_V1_SCREEN');
  const kinds = useChoices(params.listPaymentMethod, readPaymentKinds);
  const banks = useChoices(params.all_bank, readBanks);
  const currencies = useChoices(params.currency, readCurrencies);
  const method = useRecord<OnlinePaymentMethod>(() => GET_MOBILE_PAY_METHOD_V1_DETAIL_ACTION(id), {
    key: id,
    onFocus: true,
  });
  const draft = useDraft(paymentValues(method.data));
  const { payment_type_id: kind = '', payment_type = '' } = method.data ?? {};
  return (
    <AppDetail
      module="mobile_store_payment"
      record={method}
      reload={params.reload}
      onSave={() => EDIT_MOBILE_PAY_METHOD_V1_ACTION(paymentBody(kind, draft.values), id)}
      onDelete={() => DELETE_MOBILE_PAY_METHOD_V1_ACTION(id)}
      question={language.delete_confirm}
    >
      {(isLocked) => (
        <PaymentFields
          kind={kind}
          draft={draft}
          kinds={kinds.data ?? [{ id: kind, value: payment_type }]}
          banks={banks}
          currencies={currencies.data}
          disabled={isLocked}
        />
      )}
    </AppDetail>
  );
}
