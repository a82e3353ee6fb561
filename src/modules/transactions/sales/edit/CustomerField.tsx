import type { ComponentProps } from 'react';
import { GET_CUSTOMERS_ACTION, type CustomerRecord } from '@/actions/ServiceFacade';
import { PartnerField } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = Pick<ComponentProps<typeof PartnerField<CustomerRecord>>, 'value' | 'onPick' | 'adding'>;

export const customerText = (customer?: CustomerRecord) =>
  customer && (customer.customer_text || customer.name);

export const CustomerField = (props: Props) => (
  <PartnerField
    title={language.customer}
    desc={language.search_by_name_email_phone}
    read={GET_CUSTOMERS_ACTION}
    textOf={(customer) => customerText(customer) ?? ''}
    {...props}
  />
);
