import type { ComponentProps } from 'react';
import { FilterSheet } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = Pick<ComponentProps<typeof FilterSheet>, 'isVisible' | 'onClose'>;

export const ModalFilterTransaction = (props: Props) => (
  <FilterSheet
    {...props}
    sort={[
      { value: 'trans_no', name: language.number },
      { value: 'user_name', name: language.staff },
      { value: 'trans_time', name: language.time },
      { value: 'amount', name: language.amount },
    ]}
  />
);

export const ModalFilterTransactionType = (props: Props) => (
  <FilterSheet
    {...props}
    sort={[
      { value: 'name', name: language.name },
      { value: 'type', name: language.type },
    ]}
  />
);
