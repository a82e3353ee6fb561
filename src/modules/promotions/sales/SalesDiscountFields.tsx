import type { Draft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { DiscountField, MinOrderField, PeriodFields } from '../fields';
import { ListField } from '../PickerField';
import type { SalesDiscount } from './salesDiscount';

type Props = { draft: Draft<SalesDiscount>; disabled?: boolean };

export function SalesDiscountFields({ draft, disabled }: Props) {
  const fields = { values: draft.values, set: draft.set, disabled };
  const { validCustType, validBrand } = language.modDiscount;
  return (
    <>
      <PeriodFields {...fields} />
      <MinOrderField {...fields} />
      <DiscountField {...fields} />
      <ListField {...fields} kind="customerTypes" title={validCustType} list="valid_customer_types" />
      <ListField {...fields} kind="brands" title={validBrand} list="valid_for_brands" />
    </>
  );
}
