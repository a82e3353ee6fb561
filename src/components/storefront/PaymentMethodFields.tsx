import type { ReactNode } from 'react';
import type { BankRecord } from '@/actions/partner';
import type { Draft } from '../forms/useDraft';
import { RowsField } from '../pickers/LookupField';
import type { LoadedRecord } from '../hooks/useRecord';
import { Input } from '../inputs/Input';
import { InputList } from '../pickers/InputList';
import type { ListOption } from '../inputs/options';
import { SwitchLabel } from '../inputs/SwitchLabel';
import type { PaymentValues } from './method';

type Field = Exclude<keyof PaymentValues, 'cities'>;

export type PaymentFieldsProps = {
  /** BT (bank transfer), CO (cash on delivery) or PP (PayPal); anything else is a gateway. */
  kind: string;
  /** Undefined for a saved method, whose kind can't change. */
  onKind?: (kind: string) => void;
  kinds?: readonly { id: string; value: string }[];
  draft: Draft<PaymentValues>;
  titles: Record<Field | 'kind' | 'production_desc', string>;
  banks: LoadedRecord<BankRecord[]>;
  currencies?: readonly ListOption[];
  /** The field for the cities that offer cash on delivery. */
  cities: ReactNode;
  disabled?: boolean;
};

/** The form fields of a web shop or shop app payment method, depending on its kind. */
export function PaymentMethodFields({ kind, onKind, draft, titles, disabled, ...lists }: PaymentFieldsProps) {
  const text = (name: Exclude<Field, 'bt_bank_id'>) => ({
    title: titles[name],
    disabled,
    ...draft.text(name),
  });
  const toggle = (name: Field) => ({ label: titles[name], disabled, ...draft.flag(name) });
  return (
    <>
      <InputList
        title={titles.kind}
        data={lists.kinds}
        value={{ id: kind }}
        onChange={({ id }) => onKind?.(id)}
        disabled={!onKind}
        maxHeight={260}
      />
      {kind === 'BT' ? (
        <>
          <RowsField
            title={titles.bt_bank_id}
            rows={lists.banks}
            textOf={({ name }) => name}
            value={chosen(draft.values.bt_bank_id)}
            onChange={({ id }) => draft.set({ bt_bank_id: id })}
            disabled={disabled}
          />
          <Input {...text('bt_branch_code')} />
          <Input {...text('bt_account_no')} />
          <Input {...text('bt_account_name')} />
          <SwitchLabel {...toggle('activate_unique_code')} />
        </>
      ) : kind === 'CO' ? (
        <>
          <Input {...text('name')} />
          {lists.cities}
        </>
      ) : kind === 'PP' ? (
        <>
          <Input {...text('pp_user_name')} />
          <Input secure {...text('pp_password')} />
          <Input secure {...text('pp_signature')} />
          <InputList
            title={titles.pp_currency_id}
            data={lists.currencies}
            value={chosen(draft.values.pp_currency_id)}
            onChange={({ id }) => draft.set({ pp_currency_id: String(id) })}
            disabled={disabled}
          />
        </>
      ) : (
        <>
          <Input {...text('name')} />
          <Input secure {...text('vt_server_key')} />
          <Input secure {...text('vt_client_key')} />
          <SwitchLabel {...toggle('vt_production_mode')} desc={titles.production_desc} />
        </>
      )}
      <Input multiline {...text('instructions')} />
    </>
  );
}

const chosen = (id?: ListOption['id']) => (id == null ? null : { id });
