import { GET_POS_PAYMENTS_MODE_ACTION, type PaymentType, type PosPaymentMode } from '@/actions/ServiceFacade';
import { Input, RowsField, useRecord, type Draft } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';

export const paymentOf = (mode: Partial<PosPaymentMode>) => ({
  name: mode.name ?? '',
  extra_charge_name: mode.extra_charge_name ?? '',
  extra_charge_percent: Number(mode.extra_charge_percent) || 0,
});

const readTypes = () => GET_POS_PAYMENTS_MODE_ACTION({ per_page: 1000 });

type TypeProps = { value?: Id; onChange?: (id: Id) => void };

/** Read-only without `onChange`. */
export function TypeField({ value, onChange }: TypeProps) {
  const rows = useRecord<PaymentType[]>(readTypes);
  return (
    <RowsField
      title={language.paymentType}
      rows={rows}
      textOf={({ name_id }) => name_id}
      value={value === undefined ? null : { id: value }}
      onChange={({ id }) => onChange?.(id)}
      disabled={!onChange}
    />
  );
}

type Props = { draft: Draft<ReturnType<typeof paymentOf>>; disabled?: boolean };

export const PaymentFields = ({ draft, disabled }: Props) => (
  <>
    <Input title={language.name} disabled={disabled} {...draft.text('name')} />
    <Input title={language.additionalCostName} disabled={disabled} {...draft.text('extra_charge_name')} />
    <Input
      title={language.additionalCost}
      desc={language.additional_cost_desc}
      decimal
      rightPlaceholder="%"
      disabled={disabled}
      {...draft.text('extra_charge_percent')}
    />
  </>
);
