import { UPDATE_RETURN_PURCHASE_ATTRIBUTE_ACTION, type PurchaseReturnRecord } from '@/actions/ServiceFacade';
import {
  EditFact,
  Fact,
  Input,
  InputDate,
  Section,
  useEditing,
  type OpenDocument,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { formatWithLocale } from '@/utils';

type Props = { retur: PurchaseReturnRecord; document: OpenDocument<PurchaseReturnRecord> };

/** What a return says of itself; its date and notes can be changed until it is closed. */
export function ReturnFacts({ retur, document: { change, isBusy } }: Props) {
  const fact = { editing: useEditing(), canEdit: retur.status === 'P', disabled: isBusy };
  const saveAs = (name: 'return_date' | 'notes') => (value: string) =>
    change(() => UPDATE_RETURN_PURCHASE_ATTRIBUTE_ACTION({ return_id: retur.id, name, value }));
  return (
    <Section title={language.modGlobal.orderDetails}>
      <Fact label={language.supplier} value={retur.supplier_name || '-'} />
      <Fact label={language.receipt} value={retur.purchase_no || '-'} />
      <EditFact
        {...fact}
        isPick
        name="return_date"
        label={language.returnDate}
        value={retur.return_date && formatWithLocale(retur.return_date, 'd MMMM yyyy')}
        stored={formatWithLocale(retur.return_date)}
        onSave={saveAs('return_date')}
      >
        {(date, set) => (
          <InputDate title={language.returnDate} value={date} disabled={isBusy} onChange={set} />
        )}
      </EditFact>
      <EditFact
        {...fact}
        name="notes"
        label={language.notes}
        value={retur.notes}
        stored={retur.notes ?? ''}
        onSave={saveAs('notes')}
      >
        {(notes, set) => <Input multiline title={language.notes} value={notes} onChangeText={set} />}
      </EditFact>
    </Section>
  );
}
