import type { Draft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { DiscountField, MinOrderField, PeriodFields } from '../fields';
import { PickerField } from '../PickerField';
import type { SalesDiscount } from './salesDiscount';

type Props = { draft: Draft<SalesDiscount>; disabled?: boolean };

export function SalesDiscountFields({ draft, disabled }: Props) {
  const { values, set } = draft;
  const { validCustType, validBrand } = language.modDiscount;
  return (
    <>
      <PeriodFields values={values} set={set} disabled={disabled} />
      <MinOrderField values={values} set={set} disabled={disabled} />
      <DiscountField values={values} set={set} disabled={disabled} />
      <PickerField
        kind="customerTypes"
        title={validCustType}
        disabled={disabled}
        picked={values.valid_customer_types}
        onPick={(valid_customer_types) => set({ valid_customer_types })}
      />
      <PickerField
        kind="brands"
        title={validBrand}
        disabled={disabled}
        picked={values.valid_for_brands}
        onPick={(valid_for_brands) => set({ valid_for_brands })}
      />
    </>
  );
}
