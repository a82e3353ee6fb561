import { GET_BUSINESS_TYPE_ACTION, type BusinessType } from '@/actions/lookups';
import { language } from '@/languages';
import type { ListOption } from '../inputs/options';
import { LookupField } from '../pickers/LookupField';

type Props = { value?: ListOption | null; onChange: (business: BusinessType & { value: string }) => void };

/** The picker for a store's business type. */
export const BusinessField = (props: Props) => (
  <LookupField<BusinessType>
    title={language.businessCategory}
    placeholder={language.chooseBusiness}
    read={GET_BUSINESS_TYPE_ACTION}
    textOf={({ name }) => name}
    {...props}
  />
);
