import {
  GET_SUPPLIERS_ACTION,
  UPDATE_OPEN_PURCHASE_PAYMENT_STATUS_ACTION,
  UPDATE_PURCHASE_ATTRIBUTE_ACTION,
  type PurchaseRecord,
} from '@/actions/ServiceFacade';
import {
  EditFact,
  Input,
  InputDate,
  InputList,
  PaidSwitch,
  PartnerField,
  Section,
  useEditing,
  type OpenDocument,
} from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import type { Id } from '@/state/records';
import { formatWithLocale } from '@/utils';
import { isClosed, PURCHASE_STATUSES } from '../purchaseRules';

type Props = {
  purchase: PurchaseRecord;
  document: OpenDocument<PurchaseRecord>;
  setStatus: (status: string) => Promise<boolean>;
};

/** What a purchase says of itself; until it is closed, each can be changed on the spot. */
export function PurchaseFacts({ purchase, document: { change, isBusy }, setStatus }: Props) {
  const { id } = purchase;
  const fact = { editing: useEditing(), canEdit: !isClosed(purchase), disabled: isBusy };
  const save = (name: string, value: unknown) =>
    change(() => UPDATE_PURCHASE_ATTRIBUTE_ACTION({ id, name, value }));
  return (
    <Section title={language.modGlobal.orderDetails}>
      <EditFact
        {...fact}
        isPick
        name="status"
        label={language.status}
        value={purchase.status_desc}
        stored={purchase.status}
        onSave={setStatus}
      >
        {(status, set) => (
          <InputList
            title={language.status}
            data={Object.entries(PURCHASE_STATUSES).map(([letter, key]) => ({
              id: letter,
              value: textOf(key),
            }))}
            value={{ id: status }}
            disabled={isBusy}
            onChange={(picked) => set(picked.id)}
          />
        )}
      </EditFact>
      <PaidSwitch
        of={purchase}
        disabled={isBusy || purchase.status === 'X'}
        onSave={(status) => change(() => UPDATE_OPEN_PURCHASE_PAYMENT_STATUS_ACTION({ id, status }))}
      />
      <EditFact
        {...fact}
        isPick
        name="purchase_date"
        label={language.purchaseDate}
        value={purchase.purchase_date && formatWithLocale(purchase.purchase_date, 'd MMMM yyyy')}
        stored={purchase.purchase_date?.split(' ')[0] || formatWithLocale()}
        onSave={(date) => save('purchase_date', date)}
      >
        {(date, set) => (
          <InputDate title={language.purchaseDate} value={date} disabled={isBusy} onChange={set} />
        )}
      </EditFact>
      <EditFact<{ id?: Id | null; name?: string | null }>
        {...fact}
        name="supplier"
        label={language.supplier}
        value={purchase.supplier_name}
        stored={{ id: purchase.supplier_id, name: purchase.supplier_name }}
        canSave={(supplier) => Boolean(supplier.id)}
        onSave={(supplier) => save('supplier_id', supplier.id)}
      >
        {({ name }, set) => (
          <PartnerField
            title={language.supplier}
            desc={language.search_by_name_email_phone}
            value={name}
            read={GET_SUPPLIERS_ACTION}
            onPick={(supplier) => supplier && set(supplier)}
          />
        )}
      </EditFact>
      <EditFact
        {...fact}
        name="notes"
        label={language.notes}
        value={purchase.notes}
        stored={purchase.notes ?? ''}
        onSave={(notes) => save('notes', notes)}
      >
        {(notes, set) => <Input multiline title={language.notes} value={notes} onChangeText={set} />}
      </EditFact>
    </Section>
  );
}
