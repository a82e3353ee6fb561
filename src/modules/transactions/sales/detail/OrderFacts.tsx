import { useState } from 'react';
import {
  GET_CUSTOMERS_ACTION,
  UPDATE_OPEN_ORDER_ATTRIBUTE_ACTION,
  UPDATE_OPEN_ORDER_CUSTOMER_ACTION,
  UPDATE_OPEN_ORDER_PAYMENT_STATUS_ACTION,
  type SalesOrderRecord,
} from '@/actions/ServiceFacade';
import {
  EditFact,
  Input,
  InputDate,
  InputList,
  PartnerField,
  Section,
  SwitchLabel,
  useDraft,
  useEditing,
  type OpenDocument,
} from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import type { Id } from '@/state/records';
import { formatWithLocale, isOn } from '@/utils';
import { ORDER_STATUSES, statusesFor } from '../orderRules';

type Server = { id?: Id; name: string };

const dayOf = (date?: string | null) => date?.split(' ')[0];
const written = (date?: string | null) => (date ? formatWithLocale(date, 'eeee, d MMMM yyyy') : undefined);

type Props = {
  order: SalesOrderRecord;
  document: Pick<OpenDocument<SalesOrderRecord>, 'change' | 'isBusy'>;
  setStatus: (status: string, onDone: () => void) => Promise<void>;
};

/** What an order says of itself, each changed on the spot. */
export function OrderFacts({ order, document, setStatus }: Props) {
  const { change, isBusy } = document;
  const { id: order_id, serve_bys = [] } = order;
  const editing = useEditing();
  const [servedBy, setServedBy] = useState<string>();
  const draft = useDraft({
    order_date: dayOf(order.order_date) || formatWithLocale(),
    status: order.status,
    is_paid: isOn(order.is_paid),
    customer: { id: order.customer_id, name: order.customer_name },
    payment_due_date: order.payment_due_date ?? '',
    notes: order.notes ?? '',
    invoice_notes: order.invoice_notes ?? '',
    served: '',
  });
  const { values, set, text } = draft;

  function close() {
    draft.reset();
    editing.close();
  }

  /** What was refused goes back to what is stored. */
  async function save(name: string, value: unknown, onDone = close) {
    await change(async () => {
      const result = await UPDATE_OPEN_ORDER_ATTRIBUTE_ACTION({ order_id, name, value });
      if (!result.status && name.endsWith('_date')) draft.reset();
      return result;
    }, onDone);
  }

  async function pay(is_paid: boolean) {
    set({ is_paid });
    await change(() => UPDATE_OPEN_ORDER_PAYMENT_STATUS_ACTION({ order_id, status: is_paid ? 1 : 0 }));
    close();
  }

  async function choose(status: string) {
    set({ status });
    await setStatus(status, close);
    draft.reset();
  }

  const fact = { editing: { ...editing, close }, canEdit: order.status !== 'X', disabled: isBusy };
  const served = serve_bys.find(({ name }) => name === values.served);
  return (
    <Section title={language.modGlobal.orderDetails}>
      <EditFact {...fact} name="status" label={language.status} value={order.status_desc}>
        <InputList
          title={language.status}
          data={statusesFor(order.status).map((id) => ({ id, value: textOf(ORDER_STATUSES[id]) }))}
          value={{ id: values.status }}
          disabled={isBusy}
          onChange={({ id }) => void choose(id)}
        />
      </EditFact>
      <SwitchLabel
        label={language.paid}
        value={values.is_paid}
        disabled={isBusy || !fact.canEdit}
        onSwitch={(on) => void pay(on)}
      />
      <EditFact
        {...fact}
        name="order_date"
        label={language.modPurchase.orderDate}
        value={written(order.order_date)}
      >
        <InputDate
          title={language.modPurchase.orderDate}
          value={values.order_date}
          disabled={isBusy}
          onChange={(order_date) => {
            set({ order_date });
            void save('order_date', order_date);
          }}
        />
      </EditFact>
      <EditFact
        {...fact}
        name="customer"
        label={language.customer}
        value={order.customer_name || order.customer_text}
        onSave={() =>
          void change(
            () => UPDATE_OPEN_ORDER_CUSTOMER_ACTION({ order_id, customer_id: values.customer.id }),
            close,
          )
        }
      >
        <PartnerField
          title={language.customer}
          desc={language.search_by_name_email_phone}
          value={values.customer.name}
          read={GET_CUSTOMERS_ACTION}
          onPick={(customer) => customer && set({ customer })}
        />
      </EditFact>
      {serve_bys.length > 0 && (
        <EditFact
          {...fact}
          name="serve_by"
          label={language.salesOrder.servedBy}
          value={servedBy}
          disabled={isBusy || (editing.open === 'serve_by' && !served)}
          onSave={() =>
            void save('serve_by', served?.id ?? served?.name, () => {
              setServedBy(served?.name);
              close();
            })
          }
        >
          <Input<Server>
            title={language.salesOrder.servedBy}
            alwaysShowSuggestions
            suggestions={serve_bys.filter(({ name }) => served || name.includes(values.served))}
            {...text('served')}
          />
        </EditFact>
      )}
      <EditFact
        {...fact}
        name="payment_due_date"
        label={language.modSalesReceipt.dueDate}
        value={written(order.payment_due_date)}
      >
        <InputDate
          title={language.modSalesReceipt.dueDate}
          value={values.payment_due_date}
          disabled={isBusy}
          onChange={(payment_due_date) => {
            set({ payment_due_date });
            void save('payment_due_date', payment_due_date);
          }}
        />
      </EditFact>
      {(['notes', 'invoice_notes'] as const).map((name) => {
        const title = name === 'notes' ? language.notes : language.salesOrder.invoiceNotes;
        return (
          <EditFact
            key={name}
            {...fact}
            name={name}
            label={title}
            value={order[name]}
            onSave={() => void save(name, values[name])}
          >
            <Input multiline title={title} {...text(name)} />
          </EditFact>
        );
      })}
    </Section>
  );
}
