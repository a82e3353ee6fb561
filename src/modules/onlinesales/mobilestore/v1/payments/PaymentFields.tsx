import { GET_ONLINE_STORE_CITY_ACTION, type BankRecord } from '@/actions/ServiceFacade';
import {
  InputList,
  PaymentMethodFields,
  PickField,
  type Draft,
  type ListOption,
  type LoadedRecord,
  type PaymentValues,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';

async function findCities(query: ListQuery) {
  const found = await GET_ONLINE_STORE_CITY_ACTION(query);
  return { ...found, next: undefined, data: found.data.map(({ id, city }) => ({ id, name: city })) };
}

type Kind = { id: string; value: string };
type Props = {
  kind: string;
  /** Undefined for a saved method, whose kind can't change. */
  onKind?: (kind: string) => void;
  draft: Draft<PaymentValues>;
  kinds?: Kind[];
  banks: LoadedRecord<BankRecord[]>;
  currencies?: ListOption[];
  disabled?: boolean;
};

export function PaymentFields({ kind, onKind, draft, kinds, banks, currencies = [], disabled }: Props) {
  const { modGlobal, modMobileStore, modSite } = language;
  return (
    <>
      <InputList
        title={modSite.payMethod}
        data={kinds}
        value={{ id: kind }}
        onChange={({ id }) => onKind?.(id)}
        disabled={!onKind}
        maxHeight={260}
      />
      <PaymentMethodFields
        kind={kind}
        draft={draft}
        banks={banks}
        currencies={currencies}
        disabled={disabled}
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
    </>
  );
}
