import type { ComponentProps } from 'react';
import { FilterSheet } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = ComponentProps<typeof FilterSheet>;

export const ModalFilter = (props: Props) => (
  <FilterSheet
    {...props}
    sort={[
      { value: 'name', name: language.name },
      { value: 'contact_person', name: language.contact },
      { value: 'email', name: language.email },
      { value: 'phone', name: language.phone },
    ]}
  />
);

export const ModalFilterProducts = (props: Props) => (
  <FilterSheet
    {...props}
    sort={[
      { value: 'product_name', name: language.name },
      { value: 'product_variant_name', name: language.variant },
      { value: 'product_stock_qty', name: language.qty },
      { value: 'fproduct_buy_price', name: language.buy_price },
    ]}
  />
);
