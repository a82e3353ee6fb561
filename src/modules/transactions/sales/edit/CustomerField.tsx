import { GET_CUSTOMERS_ACTION, type CustomerRecord } from '@/actions/ServiceFacade';
import { PartnerField } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = {
  /** Display text of the selected customer. */
  value?: string | null;
  onPick: (customer?: CustomerRecord) => void;
  /** Called with a typed name that matches nobody. */
  onAdd?: (name: string) => void;
};

export const customerText = (customer?: CustomerRecord) =>
  customer && (customer.customer_text || customer.name);

export const CustomerField = ({ value, onPick, onAdd }: Props) => (
  <PartnerField
    title={language.customer}
    desc={language.search_by_name_email_phone}
    read={GET_CUSTOMERS_ACTION}
    textOf={(customer) => customerText(customer) ?? ''}
    value={value}
    onPick={onPick}
    adding={onAdd && { text: language.add_new_customer, onAdd }}
  />
);
