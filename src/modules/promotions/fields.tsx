import { useState, type ComponentType } from 'react';
import { useSelector } from 'react-redux';
import type { Named, RootState } from '@/actions/ServiceFacade';
import {
  FormSection,
  Input,
  InputDate,
  ModalChecklistStore,
  ShareInput,
  SwitchLabel,
  type Draft,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { StoreRecord } from '@/state/records';
import { targetsOf, type Period, type Share } from './discount';
import type { PickFieldProps } from './PickField';

type FieldsOf<Values extends object> = {
  values: Values;
  set: (change: Partial<Values>) => void;
  disabled?: boolean;
};

/** What is taken off. Another kind starts at nothing. */
export function DiscountField({ values, set, disabled }: FieldsOf<Share>) {
  const { isPercentage, discount_amount, discount_percent } = values;
  return (
    <ShareInput
      isSpelled
      title={language.modGlobal.discAmount}
      disabled={disabled}
      isPercentage={isPercentage}
      onSwitch={(next) => set({ isPercentage: next, discount_amount: 0, discount_percent: 0 })}
      value={isPercentage ? discount_percent : discount_amount}
      onChange={(value) => set(isPercentage ? { discount_percent: value } : { discount_amount: value })}
    />
  );
}

export const MaxDiscountField = ({ values, set, disabled }: FieldsOf<{ max_discount_amount: number }>) => (
  <Input
    decimal
    currency
    title={language.maxDiscAmount}
    disabled={disabled}
    value={values.max_discount_amount}
    onChangeText={(max_discount_amount) => set({ max_discount_amount })}
  />
);

export const MinOrderField = ({ values, set, disabled }: FieldsOf<{ min_order_amount: number }>) => (
  <Input
    decimal
    currency
    title={language.modDiscount.minTotalOrderP}
    disabled={disabled}
    value={values.min_order_amount}
    onChangeText={(min_order_amount) => set({ min_order_amount })}
  />
);

/** From when on, and until when if ever. */
export function PeriodFields({ values, set, disabled }: FieldsOf<Period>) {
  const { activeDate, withoutExpiry, expiryDate } = language.modGlobal;
  return (
    <>
      <InputDate
        title={activeDate}
        disabled={disabled}
        value={values.active_date}
        onChange={(active_date) => set({ active_date })}
      />
      <SwitchLabel
        label={withoutExpiry}
        disabled={disabled}
        value={values.no_expiry === 1}
        onSwitch={(isEndless) => set({ no_expiry: isEndless ? 1 : 0 })}
      />
      {values.no_expiry === 0 && (
        <InputDate
          title={expiryDate}
          disabled={disabled}
          value={values.expiry_date}
          onChange={(expiry_date) => set({ expiry_date })}
        />
      )}
    </>
  );
}

type Customers = {
  valid_for_all_customers: number;
  valid_customer_types: Named[];
  valid_customers: Named[];
};

/** Everybody, or certain customers. */
export function CustomersSection({
  values,
  set,
  disabled,
  picker: Picker,
}: FieldsOf<Customers> & { picker: ComponentType<PickFieldProps> }) {
  const { forWhom, allCustomers } = language.promotions;
  return (
    <FormSection title={forWhom} icon={{ name: 'users' }}>
      <SwitchLabel
        label={allCustomers}
        disabled={disabled}
        value={values.valid_for_all_customers === 1}
        onSwitch={(isAll) => set({ valid_for_all_customers: isAll ? 1 : 0 })}
      />
      {values.valid_for_all_customers === 0 && (
        <>
          <Picker
            of="customerTypes"
            disabled={disabled}
            chosen={values.valid_customer_types}
            onChange={(valid_customer_types) => set({ valid_customer_types })}
          />
          <Picker
            of="customers"
            disabled={disabled}
            chosen={values.valid_customers}
            onChange={(valid_customers) => set({ valid_customers })}
          />
        </>
      )}
    </FormSection>
  );
}

/** A switch for each flag, in the order of the labels. */
export const Flags = <Values extends object>({
  of: draft,
  labels,
  disabled,
}: {
  of: Draft<Values>;
  labels: Partial<Record<keyof Values, string>>;
  disabled?: boolean;
}) =>
  Object.entries(labels).map(([name, label]) => (
    <SwitchLabel key={name} label={String(label)} disabled={disabled} {...draft.flag(name as keyof Values)} />
  ));

/** The stores that a save reaches, and the field that asks for them. */
export function useTargets() {
  const open = useSelector((state: RootState) => state.auth.store) as StoreRecord;
  const [picked, setPicked] = useState<StoreRecord[]>([]);
  return {
    to_store_id: targetsOf(picked, open),
    field: <ModalChecklistStore none={open.name} onChange={setPicked} />,
  };
}
