import { useState } from 'react';
import {
  GET_CUSTOMERS_ACTION,
  UPDATE_OPEN_ORDER_ATTRIBUTE_ACTION,
  UPDATE_OPEN_ORDER_CUSTOMER_ACTION,
  UPDATE_OPEN_ORDER_PAYMENT_STATUS_ACTION,
  type SalesOrderRecord,
} from '@/actions/ServiceFacade';
import {
  DateFact,
  EditFact,
  Input,
  NoteFact,
  PartnerFact,
  Section,
  StatusFact,
  type OpenDocument,
  type useEditing,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { statusesFor } from '../orderRules';
import { PaidSwitch } from '../../shared/PaidSwitch';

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

/** Returns a function that saves one field of the order. */
const attributeOf =
  ({ order, document }: Props, name: string) =>
  (value: string | number) =>
    document.change(() => UPDATE_OPEN_ORDER_ATTRIBUTE_ACTION({ order_id: order.id, name, value }));

export function OrderFacts({
  setStatus,
  ...props
}: Props & { setStatus: (status: string) => Promise<boolean> }) {
  const { order, document } = props;
  const fact = factOf(props);
  return (
    <Section title={language.modGlobal.orderDetails}>
      <StatusFact {...fact} document={order} statuses={statusesFor(order.status)} onSave={setStatus} />
      <PaidSwitch
        document={order}
        disabled={!fact.canEdit || fact.disabled}
        onSave={(status) =>
          document.change(() => UPDATE_OPEN_ORDER_PAYMENT_STATUS_ACTION({ order_id: order.id, status }), {
            refetch: 'always',
          })
        }
      />
      <DateFact
        {...fact}
        label={language.modPurchase.orderDate}
        value={order.order_date}
        onSave={attributeOf(props, 'order_date')}
      />
      <PartnerFact
        {...fact}
        label={language.customer}
        desc={language.search_by_name_email_phone}
        value={order.customer_name || order.customer_text}
        read={GET_CUSTOMERS_ACTION}
        onSave={(customer_id) =>
          document.change(() => UPDATE_OPEN_ORDER_CUSTOMER_ACTION({ order_id: order.id, customer_id }))
        }
      />
    </Section>
  );
}

export function OrderNotes(props: Props) {
  const { order } = props;
  const fact = factOf(props);
  return (
    <Section title={language.orderNote}>
      <ServedBy {...props} />
      <DateFact
        {...fact}
        label={language.modSalesReceipt.dueDate}
        value={order.payment_due_date}
        onSave={attributeOf(props, 'payment_due_date')}
      />
      <NoteFact {...fact} label={language.notes} value={order.notes} onSave={attributeOf(props, 'notes')} />
      <NoteFact
        {...fact}
        label={language.salesOrder.invoiceNotes}
        value={order.invoice_notes}
        onSave={attributeOf(props, 'invoice_notes')}
      />
    </Section>
  );
}

/** The response doesn't say who serves an order, so this shows only what was chosen on this screen. */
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
          suggestions={serve_bys.filter(({ name }) => name.toLowerCase().includes(text.toLowerCase()))}
          value={text}
          onChangeText={set}
        />
      )}
    </EditFact>
  );
}
