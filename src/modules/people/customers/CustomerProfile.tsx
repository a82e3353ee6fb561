import { useState } from 'react';
import {
  DELETE_CUSTOMER_ACTION,
  GET_CUSTOMER_ACTION,
  UPDATE_CUSTOMER_ACTION,
  type CustomerRecord,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  FormScreen,
  Page,
  submitLatest,
  useDocument,
  useDraft,
  useHeaderTitle,
  useIfFocused,
  useMay,
  useParams,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { toList } from '../useBackToList';
import { Balances } from './Balances';
import { CustomerFacts } from './CustomerFacts';
import { CustomerFields } from './CustomerFields';
import { canSave, changedBody, customerError, NEW_CUSTOMER, customerValues } from './customerForm';

export function CustomerProfile() {
  const ifFocused = useIfFocused();
  const { id, from_form } = useParams('CUSTOMER_SUPPLIER_NAVIGATOR', 'CUSTOMER_DETAIL_SCREEN');
  const { goBack } = useStack('CUSTOMER_SUPPLIER_NAVIGATOR');
  const read = () => GET_CUSTOMER_ACTION(id);
  const record = useDocument<CustomerRecord>(read, { key: ['customer', id] });
  const { data: customer } = record;
  const draft = useDraft(customer ? customerValues(customer) : NEW_CUSTOMER);
  const [isEditing, setEditing] = useState(false);
  const may = useMay('customers');
  useHeaderTitle(customer?.name);

  function close() {
    draft.reset();
    setEditing(false);
  }

  const save = () =>
    submitLatest(['customer', id], read, (latest) =>
      UPDATE_CUSTOMER_ACTION(
        changedBody(draft.over(customerValues(latest), ['no_expired', 'expired_date'])),
        id,
      ),
    );

  if (customer && isEditing) {
    return (
      <FormScreen
        record={record}
        check={() => customerError(draft.values)}
        onSave={canSave(draft.values, customer) ? save : undefined}
        onSaved={() => record.reload().then(close)}
        onCancel={close}
      >
        <CustomerFields draft={draft} />
      </FormScreen>
    );
  }
  const [before, after] = language.people.deleteCustomer;
  return (
    <Page record={record}>
      {customer && (
        <>
          <Balances customer={customer} />
          <CustomerFacts customer={customer} onEdit={may('update') ? () => setEditing(true) : undefined} />
          {may('destroy') && (
            <DeleteRecord
              question={`${before} "${customer.name}" ${after}`}
              onDelete={() => DELETE_CUSTOMER_ACTION(id)}
              onDeleted={from_form ? () => ifFocused(toList) : goBack}
            />
          )}
        </>
      )}
    </Page>
  );
}
