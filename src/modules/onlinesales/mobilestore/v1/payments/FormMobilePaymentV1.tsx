import { useState } from 'react';
import { ADD_MOBILE_PAY_METHOD_V1_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, paymentBody, paymentValues, useDraft, useParams } from '@/components/SharedComponents';
import { readBanks, readCurrencies, readPaymentKinds, useChoices } from '../choices';
import { PaymentFields } from './PaymentFields';

export function FormMobilePaymentV1() {
  const params = useParams('MOBILE_STORE_NAVIGATOR', 'FORM_MOBILE_PAYMENT_V1_SCREEN');
  const kinds = useChoices(params.listPaymentMethod, readPaymentKinds);
  const banks = useChoices(params.all_bank, readBanks);
  const currencies = useChoices(params.currency, readCurrencies);
  const [chosen, setKind] = useState<string>();
  const kind = chosen ?? kinds.data?.[0]?.id ?? '';
  const draft = useDraft(
    paymentValues({ bt_bank_id: banks.data?.[0]?.id, pp_currency_id: currencies.data?.[0]?.id }),
  );
  const save = () => ADD_MOBILE_PAY_METHOD_V1_ACTION(paymentBody(kind, draft.values));
  return (
    <FormScreen record={kinds} onSave={kind ? save : undefined}>
      <PaymentFields
        kind={kind}
        onKind={setKind}
        draft={draft}
        kinds={kinds.data}
        banks={banks}
        currencies={currencies.data}
      />
    </FormScreen>
  );
}
