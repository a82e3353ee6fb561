import {
  UPDATE_RETURN_ORDER_ATTRIBUTE_ACTION,
  UPDATE_RETURN_ORDER_NUMBER_ACTION,
  UPDATE_RETURN_ORDER_STATUS_ACTION,
  type SalesReturnRecord,
} from '@/actions/ServiceFacade';
import {
  EditFact,
  Fact,
  Input,
  InputDate,
  InputList,
  Section,
  useDraft,
  useEditing,
  type useDocument,
} from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import { formatWithLocale } from '@/utils';
import { ReturnSourceFields, useReturnSource } from './returnSource';

const STATUSES = { P: 'pending', D: 'completed', X: 'cancelled' } as const;

type Props = {
  retur: SalesReturnRecord;
  document: ReturnType<typeof useDocument<SalesReturnRecord>>;
};

/** What a return says of itself; until it is closed, each can be changed on the spot. */
export function ReturnFacts({ retur, document: { change, isBusy } }: Props) {
  const return_id = retur.id;
  const editing = useEditing();
  const draft = useDraft({
    status: retur.status,
    return_date: formatWithLocale(retur.return_date),
    notes: retur.notes ?? '',
  });
  const { values, set } = draft;

  function close() {
    draft.reset();
    editing.close();
  }

  const save = (name: 'return_date' | 'notes', value: string) =>
    change(() => UPDATE_RETURN_ORDER_ATTRIBUTE_ACTION({ return_id, name, value }), close);

  /** What was refused goes back to what is stored. */
  async function choose(status: string) {
    set({ status });
    await change(() => UPDATE_RETURN_ORDER_STATUS_ACTION({ return_id, status }), close);
    draft.reset();
  }

  async function move(return_date: string) {
    set({ return_date });
    await save('return_date', return_date);
    draft.reset();
  }

  const fact = { editing: { ...editing, close }, canEdit: retur.status === 'P', disabled: isBusy };
  return (
    <Section title={language.modGlobal.orderDetails}>
      <EditFact {...fact} name="status" label={language.status} value={retur.status_desc}>
        <InputList
          title={language.status}
          data={Object.entries(STATUSES).map(([id, key]) => ({ id, value: textOf(key) }))}
          value={{ id: values.status }}
          disabled={isBusy}
          onChange={({ id }) => void choose(id)}
        />
      </EditFact>
      <EditFact
        {...fact}
        name="return_date"
        label={language.returnDate}
        value={formatWithLocale(retur.return_date, 'eeee, d MMMM yyyy')}
      >
        <InputDate
          title={language.returnDate}
          value={values.return_date}
          disabled={isBusy}
          onChange={(date) => void move(date)}
        />
      </EditFact>
      <Fact label={language.customer} value={retur.customer_text || '-'} />
      <EditFact {...fact} name="order" label={language.order} value={retur.order_no}>
        <ChangeSource
          retur={retur}
          onChange={(source) =>
            void change(() => UPDATE_RETURN_ORDER_NUMBER_ACTION({ return_id, ...source }), close)
          }
        />
      </EditFact>
      <EditFact
        {...fact}
        name="notes"
        label={language.notes}
        value={retur.notes}
        onSave={() => void save('notes', values.notes)}
      >
        <Input multiline title={language.notes} {...draft.text('notes')} />
      </EditFact>
    </Section>
  );
}

type SourceProps = {
  retur: SalesReturnRecord;
  onChange: (source: { customer_id?: unknown; order_id: unknown; order_no: string }) => void;
};

/** Another order, of this customer or of another one. */
function ChangeSource({ retur, onChange }: SourceProps) {
  const { customer_id, customer_text, order_id } = retur;
  const source = useReturnSource({
    customer: customer_id ? { id: customer_id, name: customer_text ?? '' } : undefined,
    order: order_id ? { id: order_id } : undefined,
  });
  return (
    <ReturnSourceFields
      source={source}
      onOrder={({ id, order_no }) => onChange({ customer_id: source.customer?.id, order_id: id, order_no })}
    />
  );
}
