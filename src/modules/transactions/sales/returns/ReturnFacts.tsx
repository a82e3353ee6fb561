import {
  GET_RETURN_ORDER_ACTION,
  UPDATE_RETURN_ORDER_ATTRIBUTE_ACTION,
  UPDATE_RETURN_ORDER_NUMBER_ACTION,
  UPDATE_RETURN_ORDER_STATUS_ACTION,
  type SalesReturnRecord,
} from '@/actions/ServiceFacade';
import {
  DateFact,
  EditFact,
  Fact,
  NoteFact,
  Section,
  StatusFact,
  useEditing,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { moving } from '@/services/update';
import type { Id } from '@/state/records';
import { useStatusChange } from '../../useStatusChange';
import { ReturnSourceFields, useReturnSource } from './returnSource';

const STATUSES = { P: 'pending', D: 'completed', X: 'cancelled' } as const;

type Props = { retur: SalesReturnRecord; record: LoadedRecord<SalesReturnRecord> };

const saveStatus = moving(UPDATE_RETURN_ORDER_STATUS_ACTION, ({ return_id }) =>
  GET_RETURN_ORDER_ACTION(return_id),
);

/** Editable inline until the return is closed. */
export function ReturnFacts({ retur, record }: Props) {
  const return_id = retur.id;
  const fact = { editing: useEditing(record), canEdit: retur.status === 'P' };
  const saveAs = (name: 'return_date' | 'notes') => (value: string) =>
    UPDATE_RETURN_ORDER_ATTRIBUTE_ACTION({ return_id, name, value });
  const { setStatus, question } = useStatusChange((status) => saveStatus({ return_id, status }, retur), {
    D: language.salesOrder.completeReturnQuestion,
    X: language.purchases.cancelReturnQuestion,
  });
  return (
    <Section title={language.details}>
      <StatusFact
        {...fact}
        disabled={record.isStale}
        document={retur}
        statuses={STATUSES}
        onSave={setStatus}
      />
      <DateFact
        {...fact}
        label={language.returnDate}
        value={retur.return_date}
        onSave={saveAs('return_date')}
      />
      <Fact label={language.customer} value={retur.customer_text || '-'} />
      <EditFact<Source | undefined>
        {...fact}
        savesOnPick
        label={language.order}
        value={retur.order_no}
        stored={undefined}
        onSave={(source) => UPDATE_RETURN_ORDER_NUMBER_ACTION({ return_id, ...source })}
      >
        {(_source, set) => <ChangeSource retur={retur} onChange={set} />}
      </EditFact>
      <NoteFact {...fact} label={language.notes} value={retur.notes} onSave={saveAs('notes')} />
      {question}
    </Section>
  );
}

type Source = { customer_id?: Id; order_id: Id; order_no: string };
type SourceProps = { retur: SalesReturnRecord; onChange: (source: Source) => void };

/** Changes the return's order or customer. */
function ChangeSource({ retur, onChange }: SourceProps) {
  const { customer_id, customer_text, order_id, order_no } = retur;
  const source = useReturnSource({
    customer: customer_id ? { id: customer_id, name: customer_text ?? '' } : undefined,
    order: order_no ? { id: order_id ?? order_no, order_no } : undefined,
  });
  return (
    <ReturnSourceFields
      source={source}
      onOrder={({ id, order_no }) => onChange({ customer_id: source.customer?.id, order_id: id, order_no })}
    />
  );
}
