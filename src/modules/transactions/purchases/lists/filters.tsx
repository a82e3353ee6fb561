import type { ComponentProps } from 'react';
import { FilterSheet } from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import { PURCHASE_STATUSES } from '../purchaseRules';

type Props = Pick<ComponentProps<typeof FilterSheet>, 'isVisible' | 'onClose'>;

const open = ['P', 'S', 'T', 'R'] as const;

const purchaseColumns = () => [
  { value: 'purchase_no', name: language.number },
  { value: 'purchase_date', name: language.date },
  { value: 'supplier_name', name: language.supplier },
  { value: 'total_amount', name: language.total },
];

export const ModalFilterOpenPurchases = (props: Props) => (
  <FilterSheet
    {...props}
    statuses={open.map((value) => ({ value, name: textOf(PURCHASE_STATUSES[value]) }))}
    sort={purchaseColumns()}
  />
);

export const ModalFilterCompletedPurchases = (props: Props) => (
  <FilterSheet {...props} sort={purchaseColumns()} />
);

export const ModalFilterCancelledPurchases = (props: Props) => (
  <FilterSheet
    {...props}
    sort={[
      { value: 'purchase_no', name: language.number },
      { value: 'purchase_date', name: language.date },
      { value: 'total_amount', name: language.total },
      { value: 'is_paid', name: language.payment },
    ]}
  />
);

export const ModalFilterReturnPurchases = (props: Props) => (
  <FilterSheet
    {...props}
    sort={[
      { value: 'return_no', name: language.number },
      { value: 'freturn_date', name: language.date },
      { value: 'supplier_name', name: language.supplier },
      { value: 'status', name: language.status },
    ]}
  />
);
