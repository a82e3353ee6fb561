import { GET_BANKS_ACTION, GET_SHIPPING_CITY_ACTION, type BankRecord } from '@/actions/ServiceFacade';
import {
  FindMany,
  PaymentMethodFields,
  useRecord,
  type PaymentFieldsProps,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';

const kinds = () => [
  { id: 'BT', value: language.bankTransfer },
  { id: 'CO', value: language.pod },
  { id: 'PP', value: 'Paypal' },
  { id: 'SN', value: 'Midtrans SNAP' },
  { id: 'VT', value: 'Midtrans Web' },
];

export function PaymentOnlineFields(props: Pick<PaymentFieldsProps, 'kind' | 'onKind' | 'draft'>) {
  const { draft } = props;
  const { currency_id = '', currency_name = '' } = useSelectedStore();
  const banks = useRecord<BankRecord[]>(() => GET_BANKS_ACTION({ per_page: 999 }));
  return (
    <PaymentMethodFields
      {...props}
      kinds={kinds()}
      banks={banks}
      currencies={[{ id: currency_id, value: `${currency_name} (${currency_id})` }]}
      cities={
        <FindMany
          title={language.valid_for_cities}
          read={GET_SHIPPING_CITY_ACTION}
          query={EVERY_CITY}
          debounceMs={350}
          textOf={({ city }) => city}
          picked={draft.values.cities}
          onPick={(cities) => draft.set({ cities: cities.map(({ id, city }) => ({ id, city })) })}
        />
      }
      titles={{
        kind: language.paymentType,
        bt_bank_id: language.bank,
        bt_branch_code: language.branchCode,
        bt_account_no: language.modGlobal.accNumber,
        bt_account_name: language.modGlobal.accName,
        activate_unique_code: language.activateUniqCode,
        name: 'Alias',
        pp_user_name: language.paypalAccountName,
        pp_password: language.paypalAccountPassword,
        pp_signature: language.signaturePaypal,
        pp_currency_id: language.acceptedCurrency,
        vt_server_key: 'Server key',
        vt_client_key: 'Client key',
        vt_production_mode: language.productionMode,
        production_desc: language.is_mode_production_desc,
        instructions: language.paymentInstruction,
      }}
    />
  );
}

const EVERY_CITY = { search: '' };
