import { GET_ONLINE_STORE_CITY_ACTION } from '@/actions/ServiceFacade';
import { PaymentMethodFields, PickField, type PaymentFieldsProps } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';

async function findCities(query: ListQuery) {
  const found = await GET_ONLINE_STORE_CITY_ACTION(query);
  return { ...found, next: undefined, data: found.data.map(({ id, city }) => ({ id, name: city })) };
}

export function PaymentFields(props: Omit<PaymentFieldsProps, 'titles' | 'cities'>) {
  const { draft, disabled } = props;
  const { modGlobal, modMobileStore, modSite } = language;
  return (
    <PaymentMethodFields
      {...props}
      cities={
        <PickField
          title={modSite.whichCity}
          placeholder={modGlobal.selectCity}
          action={findCities}
          query={(search) => ({ search })}
          picked={draft.values.cities.map(({ id, city }) => ({ id, name: city }))}
          onPick={(cities) => draft.set({ cities: cities.map(({ id, name }) => ({ id, city: name })) })}
          disabled={disabled}
        />
      }
      titles={{
        kind: modSite.payMethod,
        bt_bank_id: modGlobal.bank,
        bt_branch_code: modSite.branchCode,
        bt_account_no: modSite.bankAccNo,
        bt_account_name: modGlobal.bankAccName,
        activate_unique_code: modSite.activUniqC,
        name: modSite.alias,
        pp_user_name: modSite.paypalName,
        pp_password: modSite.paypalPass,
        pp_signature: language.signaturePaypal,
        pp_currency_id: language.acceptedCurrency,
        vt_server_key: modMobileStore.serverKey,
        vt_client_key: modMobileStore.clientKey,
        vt_production_mode: modSite.prodMode,
        production_desc: modSite.pleaseCheckPay,
        instructions: modSite.payInstruct,
      }}
    />
  );
}
