import type { Draft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { DiscountField, MinOrderField, PeriodFields } from '../fields';
import { PickField } from '../PickField';
import type { SalesDiscount } from './salesDiscount';

type Props = { draft: Draft<SalesDiscount>; disabled?: boolean };

/** When a discount holds, from which total on, and for whom. */
export function SalesDiscountFields({ draft, disabled }: Props) {
  const { values, set } = draft;
  const { validCustType, validBrand } = language.modDiscount;
  return (
    <>
      <PeriodFields values={values} set={set} disabled={disabled} />
      <MinOrderField values={values} set={set} disabled={disabled} />
      <DiscountField values={values} set={set} disabled={disabled} />
      <PickField
        of="customerTypes"
        title={validCustType}
        disabled={disabled}
        chosen={values.valid_customer_types}
        onChange={(valid_customer_types) => set({ valid_customer_types })}
      />
      <PickField
        of="brands"
        title={validBrand}
        disabled={disabled}
        chosen={values.valid_for_brands}
        onChange={(valid_for_brands) => set({ valid_for_brands })}
      />
    </>
  );
}
