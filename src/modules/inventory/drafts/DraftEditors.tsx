import { useState } from 'react';
import {
  GET_INVENTORY_OUTGOING_REASON_ACTION,
  GET_SUPPLIER_INVENTORY_ACTION,
  type InventoryDocument,
} from '@/actions/ServiceFacade';
import {
  DateFact,
  EditFact,
  Fact,
  LookupField,
  ModalSetReasonInventory,
  NoteFact,
  PartnerFact,
  Section,
  useEditing,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { formatWithLocale, sameId } from '@/utils';
import { DraftPage } from './DraftPage';
import { useDraftDocument, type DraftDocument } from './useDraftDocument';

type Document = InventoryDocument;
type FactsProps = { document: Document; draft: DraftDocument; canEdit: boolean };

const written = ({ date, fdate }: Document) => (date ? formatWithLocale(date, 'd MMMM yyyy') : fdate);

/** Goods that come in: from whom, and for how much. */
export function InventoryIncomingDetail() {
  const draft = useDraftDocument('incoming');
  return (
    <DraftPage
      kind="incoming"
      draft={draft}
      facts={(document, canEdit) => <IncomingFacts document={document} draft={draft} canEdit={canEdit} />}
    />
  );
}

function IncomingFacts({ document, draft, canEdit }: FactsProps) {
  const fact = { editing: useEditing(), canEdit };
  const saveAs = (name: 'date' | 'note') => (value: string) => draft.edit('updateattr', { name, value });
  const { date, supplier, notes } = language.modGlobal;
  return (
    <Section title={language.details}>
      <DateFact {...fact} label={date} value={document.date} onSave={saveAs('date')} />
      <PartnerFact
        {...fact}
        label={supplier}
        value={document.supplier?.name ?? document.supplier_name}
        read={GET_SUPPLIER_INVENTORY_ACTION}
        onSave={(supplier_id) => draft.edit('updatesupplier', { name: 'supplier', supplier_id })}
      />
      <NoteFact {...fact} label={notes} value={document.note} onSave={saveAs('note')} />
    </Section>
  );
}

/** Goods that leave the store, for another one or for a reason. */
export function InventoryOutgoingDetail() {
  const draft = useDraftDocument('outgoing');
  return (
    <DraftPage
      kind="outgoing"
      draft={draft}
      canBook={({ to_store_id }) => !to_store_id}
      facts={(document, canEdit) => (
        <Section title={language.details}>
          <Fact label={language.modGlobal.date} value={written(document) || '-'} />
          {document.to_store_id ? (
            <Fact label={language.modGlobal.transferTo} value={document.to_store_name || '-'} />
          ) : (
            <Reason document={document} draft={draft} canEdit={canEdit} />
          )}
          <Fact label={language.modGlobal.notes} value={document.note || '-'} />
        </Section>
      )}
    />
  );
}

/** Stands for a reason in the user's own words. */
const OWN_REASON = 100;

function Reason({ document, draft, canEdit }: FactsProps) {
  const { reason, reason_other } = document;
  const [isWriting, setWriting] = useState(false);
  const editing = useEditing();
  const title = language.modInventory.reason;
  const save = async (reason_id: Id, text = '') =>
    draft.edit('updatereason', { reason_id, reason_other: text });
  return (
    <>
      <EditFact<Id | undefined>
        isPick
        editing={editing}
        canEdit={canEdit}
        label={title}
        value={reason_other || reason}
        stored={undefined}
        onSave={async (id) => id !== undefined && save(id)}
      >
        {(_id, set) => (
          <LookupField<{ id: Id; name: string }>
            title={title}
            value={{ value: reason_other || reason }}
            read={GET_INVENTORY_OUTGOING_REASON_ACTION}
            textOf={({ name }) => name}
            onChange={({ id }) => (sameId(id, OWN_REASON) ? setWriting(true) : set(id))}
          />
        )}
      </EditFact>
      <ModalSetReasonInventory
        isVisible={isWriting}
        onClose={() => setWriting(false)}
        txt={reason_other ?? ''}
        onConfirm={(text) => void save(OWN_REASON, text).then((isSaved) => isSaved && editing.setOpen(''))}
      />
    </>
  );
}

const plainFacts = (document: Document) => (
  <Section title={language.details}>
    <Fact label={language.modGlobal.date} value={written(document) || '-'} />
    <Fact label={language.modGlobal.notes} value={document.note || '-'} />
  </Section>
);

/** Goods that the store makes itself. */
export const InventoryProductionDetail = () => (
  <DraftPage kind="production" draft={useDraftDocument('production')} facts={plainFacts} />
);

/** What is really there, beside what should be. */
export const InventoryOpnameDetail = () => (
  <DraftPage kind="opname" draft={useDraftDocument('opname')} facts={plainFacts} canBook={() => true} />
);
