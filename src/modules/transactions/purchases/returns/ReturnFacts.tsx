import { UPDATE_RETURN_PURCHASE_ATTRIBUTE_ACTION, type PurchaseReturnRecord } from '@/actions/ServiceFacade';
import {
  DateFact,
  Fact,
  NoteFact,
  Section,
  useEditing,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = { retur: PurchaseReturnRecord; document: LoadedRecord<PurchaseReturnRecord> };

/** Date and notes are editable until the return is closed. */
export function ReturnFacts({ retur, document }: Props) {
  const fact = { editing: useEditing(document), canEdit: retur.status === 'P' };
  const saveAs = (name: 'return_date' | 'notes') => (value: string) =>
    UPDATE_RETURN_PURCHASE_ATTRIBUTE_ACTION({ return_id: retur.id, name, value });
  return (
    <Section title={language.details}>
      <Fact label={language.supplier} value={retur.supplier_name || '-'} />
      <Fact label={language.purchases.goodsReceipt} value={retur.purchase_no || '-'} />
      <DateFact
        {...fact}
        label={language.returnDate}
        value={retur.return_date}
        onSave={saveAs('return_date')}
      />
      <NoteFact {...fact} label={language.notes} value={retur.notes} onSave={saveAs('notes')} />
    </Section>
  );
}
