import {
  GET_SUPPLIERS_ACTION,
  UPDATE_OPEN_PURCHASE_PAYMENT_STATUS_ACTION,
  UPDATE_PURCHASE_ATTRIBUTE_ACTION,
  type PurchaseRecord,
} from '@/actions/ServiceFacade';
import {
  DateFact,
  NoteFact,
  PartnerFact,
  Section,
  StatusFact,
  useEditing,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { awaitsGoods, isClosed, PURCHASE_STATUSES } from '../purchaseRules';
import { PaidSwitch } from '../../shared/PaidSwitch';

type Props = {
  purchase: PurchaseRecord;
  document: LoadedRecord<PurchaseRecord>;
  setStatus: (status: string) => Promise<{ status: boolean }>;
};

const { R: _received, ...BEFORE_RECEIPT } = PURCHASE_STATUSES;

/** Editable inline until the purchase is closed. */
export function PurchaseFacts({ purchase, document, setStatus }: Props) {
  const { id } = purchase;
  const fact = { editing: useEditing(document), canEdit: !isClosed(purchase) };
  const saveAs = (name: string) => (value: string | number) =>
    UPDATE_PURCHASE_ATTRIBUTE_ACTION({ id, name, value });
  return (
    <Section title={language.modGlobal.orderDetails}>
      <StatusFact
        {...fact}
        document={purchase}
        // Until its goods are received, with the button for it.
        statuses={awaitsGoods(purchase) ? BEFORE_RECEIPT : PURCHASE_STATUSES}
        onSave={setStatus}
      />
      <PaidSwitch
        document={purchase}
        disabled={purchase.status === 'X'}
        onSave={(status) => UPDATE_OPEN_PURCHASE_PAYMENT_STATUS_ACTION({ id, status })}
      />
      <DateFact
        {...fact}
        label={language.purchaseDate}
        value={purchase.purchase_date}
        onSave={saveAs('purchase_date')}
      />
      <PartnerFact
        {...fact}
        label={language.supplier}
        desc={language.search_by_name_email_phone}
        value={purchase.supplier_name}
        read={GET_SUPPLIERS_ACTION}
        onSave={saveAs('supplier_id')}
      />
      <NoteFact {...fact} label={language.notes} value={purchase.notes} onSave={saveAs('notes')} />
    </Section>
  );
}
