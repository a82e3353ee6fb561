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
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { formatWithLocale, sameId } from '@/utils';
import { DraftPage, type FactsProps } from './DraftPage';

type Document = InventoryDocument;

const written = ({ date, fdate }: Document) => (date ? formatWithLocale(date, 'd MMMM yyyy') : fdate);

export const InventoryIncomingDetail = () => (
  <DraftPage kind="incoming" facts={(props) => <IncomingFacts {...props} />} />
);

function IncomingFacts({ document, draft, ...fact }: FactsProps) {
  const saveAs = (name: 'date' | 'note') => (value: string) => draft.edit('updateattr', { name, value });
  const { date, supplier, notes } = language.modGlobal;
  return (
    <Section title={language.details}>
      <DateFact {...fact} label={date} value={document.date} onSave={saveAs('date')} />
      <PartnerFact
        {...fact}
        label={supplier}
        value={document.supplier?.name ?? document.supplier_name}
        read={({ search }) => GET_SUPPLIER_INVENTORY_ACTION({ search })}
        onSave={(supplier_id) => draft.edit('updatesupplier', { name: 'supplier', supplier_id })}
      />
      <NoteFact {...fact} label={notes} value={document.note} onSave={saveAs('note')} />
    </Section>
  );
}

/** A transfer to another store, or outgoing stock with a reason. */
export const InventoryOutgoingDetail = () => (
  <DraftPage
    kind="outgoing"
    canBook={({ to_store_id }) => !to_store_id}
    facts={({ document, ...props }) => (
      <Section title={language.details}>
        <Fact label={language.modGlobal.date} value={written(document) || '-'} />
        {document.to_store_id ? (
          <Fact label={language.modGlobal.transferTo} value={document.to_store_name || '-'} />
        ) : (
          <Reason document={document} {...props} />
        )}
        <Fact label={language.modGlobal.notes} value={document.note || '-'} />
      </Section>
    )}
  />
);

/** The id of the reason that asks for free text. */
const OWN_REASON = 100;

function Reason({ document, draft, canEdit, editing }: FactsProps) {
  const { reason, reason_other } = document;
  const [isWriting, setWriting] = useState(false);
  const [refused, setRefused] = useState('');
  const title = language.modInventory.reason;
  const save = (reason_id: Id, text = '') => draft.edit('updatereason', { reason_id, reason_other: text });
  async function saveOwn(text: string) {
    const { status } = await save(OWN_REASON, text);
    setRefused(status ? '' : text);
    if (status) editing.setOpen('');
  }
  return (
    <>
      <EditFact<Id | undefined>
        savesOnPick
        editing={editing}
        canEdit={canEdit}
        label={title}
        value={reason_other || reason}
        stored={undefined}
        onSave={async (id) => (id === undefined ? { status: false } : save(id))}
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
        txt={refused || (reason_other ?? '')}
        onConfirm={(text) => void saveOwn(text)}
      />
    </>
  );
}

const plainFacts = ({ document }: FactsProps) => (
  <Section title={language.details}>
    <Fact label={language.modGlobal.date} value={written(document) || '-'} />
    <Fact label={language.modGlobal.notes} value={document.note || '-'} />
  </Section>
);

export const InventoryProductionDetail = () => <DraftPage kind="production" facts={plainFacts} />;

export const InventoryOpnameDetail = () => (
  <DraftPage kind="opname" facts={plainFacts} canBook={() => true} />
);
