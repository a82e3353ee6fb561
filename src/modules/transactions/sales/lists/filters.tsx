/*
 * Defines three filter sheets that differ in their sort fields; the one for open orders also
 * filters by status. The caller controls visibility and closing, while each sheet supplies its own
 * options.
 */
import type { ComponentProps } from 'react';
import { FilterSheet } from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import { ORDER_STATUSES } from '../orderRules';

type Props = Pick<ComponentProps<typeof FilterSheet>, 'isVisible' | 'onClose'>;

/**
 * Sets both which statuses are offered and their order in the sheet. A new open status must be
 * added here to become selectable.
 */
const open = ['P', 'A', 'S', 'T'] as const;

/**
 * `statuses` and `sort` come after the spread, so props passed in cannot replace them.
 */
export const ModalFilterOpenOrder = (props: Props) => (
  <FilterSheet
    {...props}
    statuses={open.map((value) => ({ value, name: textOf(ORDER_STATUSES[value]) }))}
    sort={[
      { value: 'order_no', name: language.number },
      { value: 'customer_name', name: language.customer },
      { value: 'order_date', name: language.date },
      { value: 'is_paid', name: language.payment },
    ]}
  />
);

export const ModalFilterOrder = (props: Props) => (
  <FilterSheet
    {...props}
    sort={[
      { value: 'order_no', name: language.number },
      { value: 'customer_name', name: language.customer },
      { value: 'order_date', name: language.date },
      { value: 'total_amount', name: language.total },
    ]}
  />
);

/**
 * Sorts by the return's own number and date fields, under the same labels as orders.
 */
export const ModalFilterReturn = (props: Props) => (
  <FilterSheet
    {...props}
    sort={[
      { value: 'return_no', name: language.number },
      { value: 'customer_name', name: language.customer },
      { value: 'return_date', name: language.date },
      { value: 'total_amount', name: language.total },
    ]}
  />
);
