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
  PaidSwitch,
  PartnerField,
  Section,
  type OpenDocument,
  type useEditing,
} from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import type { Id } from '@/state/records';
import { formatWithLocale } from '@/utils';
import { ORDER_STATUSES, statusesFor } from '../orderRules';

const dayOf = (date?: string | null) => date?.split(' ')[0];
const written = (date?: string | null) => (date ? formatWithLocale(date, 'd MMMM yyyy') : undefined);

type Props = {
  order: SalesOrderRecord;
  document: Pick<OpenDocument<SalesOrderRecord>, 'change' | 'isBusy'>;
  editing: ReturnType<typeof useEditing>;
};

const factOf = ({ order, document, editing }: Props) => ({
  editing,
  canEdit: order.status !== 'X',
  disabled: document.isBusy,
});

/** Saves one field of an order under its name. */
const attributeOf =
  ({ order, document }: Props, name: string) =>
  (value: unknown) =>
    document.change(() => UPDATE_OPEN_ORDER_ATTRIBUTE_ACTION({ order_id: order.id, name, value }));

/** How far an order has come, when and for whom. */
export function OrderFacts({
  setStatus,
  ...props
}: Props & { setStatus: (status: string) => Promise<boolean> }) {
  const { order, document } = props;
  const fact = factOf(props);
  return (
    <Section title={language.modGlobal.orderDetails}>
      <EditFact
        {...fact}
        isPick
        name="status"
        label={language.status}
        value={order.status_desc}
        stored={order.status}
        onSave={setStatus}
      >
        {(id, set) => (
          <InputList
            title={language.status}
            data={statusesFor(order.status).map((status) => ({
              id: status,
              value: textOf(ORDER_STATUSES[status]),
            }))}
            value={{ id }}
            maxHeight={300}
            disabled={fact.disabled}
            onChange={(status) => set(status.id)}
          />
        )}
      </EditFact>
      <PaidSwitch
        of={order}
        disabled={!fact.canEdit || fact.disabled}
        onSave={(status) =>
          document.change(() => UPDATE_OPEN_ORDER_PAYMENT_STATUS_ACTION({ order_id: order.id, status }))
        }
      />
      <EditFact
        {...fact}
        isPick
        name="order_date"
        label={language.modPurchase.orderDate}
        value={written(order.order_date)}
        stored={dayOf(order.order_date) || formatWithLocale()}
        onSave={attributeOf(props, 'order_date')}
      >
        {(date, set) => (
          <InputDate
            title={language.modPurchase.orderDate}
            value={date}
            disabled={fact.disabled}
            onChange={set}
          />
        )}
      </EditFact>
      <EditFact<{ id?: Id | null; name?: string | null }>
        {...fact}
        name="customer"
        label={language.customer}
        value={order.customer_name || order.customer_text}
        stored={{ id: order.customer_id, name: order.customer_name }}
        canSave={({ id }) => Boolean(id)}
        onSave={({ id }) =>
          document.change(() => UPDATE_OPEN_ORDER_CUSTOMER_ACTION({ order_id: order.id, customer_id: id }))
        }
      >
        {({ name }, set) => (
          <PartnerField
            title={language.customer}
            desc={language.search_by_name_email_phone}
            value={name}
            read={GET_CUSTOMERS_ACTION}
            onPick={(customer) => customer && set(customer)}
          />
        )}
      </EditFact>
    </Section>
  );
}

/** What is noted about an order. */
export function OrderNotes(props: Props) {
  const { order } = props;
  const fact = factOf(props);
  const dueDate = language.modSalesReceipt.dueDate;
  return (
    <Section title={language.orderNote}>
      <ServedBy {...props} />
      <EditFact
        {...fact}
        isPick
        name="payment_due_date"
        label={dueDate}
        value={written(order.payment_due_date)}
        stored={order.payment_due_date ?? ''}
        onSave={attributeOf(props, 'payment_due_date')}
      >
        {(date, set) => <InputDate title={dueDate} value={date} disabled={fact.disabled} onChange={set} />}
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
            stored={order[name] ?? ''}
            onSave={attributeOf(props, name)}
          >
            {(text, set) => <Input multiline title={title} value={text} onChangeText={set} />}
          </EditFact>
        );
      })}
    </Section>
  );
}

/** The service does not tell who serves an order, so it shows here only after it was said here. */
function ServedBy(props: Props) {
  const { serve_bys = [] } = props.order;
  const [said, setSaid] = useState<string>();
  const fact = factOf(props);
  const save = attributeOf(props, 'serve_by');
  if (serve_bys.length === 0) return null;

  const named = (text: string) => serve_bys.find(({ name }) => name === text);
  async function serve(name: string) {
    const isSaved = await save(named(name)?.id ?? name);
    if (isSaved) setSaid(name);
    return isSaved;
  }
  return (
    <EditFact
      {...fact}
      name="serve_by"
      label={language.salesOrder.servedBy}
      value={said}
      stored=""
      canSave={(text) => named(text) !== undefined}
      onSave={serve}
    >
      {(text, set) => (
        <Input
          title={language.salesOrder.servedBy}
          alwaysShowSuggestions
          suggestions={serve_bys.filter(({ name }) => name.includes(text))}
          value={text}
          onChangeText={set}
        />
      )}
    </EditFact>
  );
}
