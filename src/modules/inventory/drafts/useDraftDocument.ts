import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard } from 'react-native';
import type { DraftBody, DraftEdit, InventoryDocument } from '@/actions/ServiceFacade';
import { queueId, registerPage, useGoBack, useParams, useRecord } from '@/components/SharedComponents';
import { pinStore } from '@/services/pinStore';
import { loading } from '@/state/overlays';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';
import { STOCK_DOCUMENT_KINDS, type StockDocumentKind } from '../kinds';
import { draftKey, useDraftWrites, writeDraft } from './draftWrites';
import { RULES } from './rules';
import { useQuantities } from './useQuantities';

type Edit = {
  line?: Id;
  send?: (typeof RULES)[StockDocumentKind]['edit'];
  /** Whether the document shows the change, which may have been stored without a response. */
  isStored?: () => boolean;
};

/** What a write can change that must not be repeated. */
const snapshotOf = ({ items }: InventoryDocument) =>
  JSON.stringify(items?.map((line) => [String(line.id), Number(line.qty)]));

/** A stock document that is still a draft. Each change is one request, whose response is the whole document. */
export function useDraftDocument(kind: StockDocumentKind) {
  const { id, reload } = useParams('INVENTORY_NAVIGATOR', STOCK_DOCUMENT_KINDS[kind].draft);
  const goBack = useGoBack();
  const lastRead = useRef<InventoryDocument>(undefined);
  async function read() {
    const result = await STOCK_DOCUMENT_KINDS[kind].read(id);
    lastRead.current = result.status ? result.data : undefined;
    return result;
  }
  const record = useRecord<InventoryDocument>(read, { key: id, onFocus: true });
  const rules = RULES[kind];

  // A queued write must see the response before it, which may not have been rendered yet.
  const latest = useRef(record.data);
  useEffect(() => {
    latest.current = record.data;
  }, [record.data]);
  const writes = useDraftWrites(kind, id, (saved) => {
    latest.current = saved ?? latest.current;
    lastRead.current = saved;
    record.replace(saved);
  });

  // Whether a write was stored that got no answer shows in the document.
  const reloadRecord = useEffectEvent(record.reload);
  useEffect(() => {
    const page = {
      reload: () => reloadRecord(),
      snapshot: () => lastRead.current && snapshotOf(lastRead.current),
    };
    return registerPage({ id: queueId(draftKey(kind, id)), ...page });
  }, [kind, id]);

  async function write(send: Parameters<typeof writeDraft>[2], isStored?: () => boolean) {
    const { status } = await writeDraft(kind, id, send, { isStored });
    if (status) reload?.();
    return status;
  }

  /** Resolves with whether the change was accepted. */
  function edit(change: DraftEdit, body?: DraftBody, options?: Edit) {
    const send = options?.send ?? rules.edit;
    return write(() => send({ ...rules.names(id, options?.line), ...body }, change), options?.isStored);
  }

  const quantities = useQuantities((line, qty) =>
    write(() => {
      const stored = latest.current?.items?.find((one) => sameId(one.id, line));
      const body = { ...rules.names(id, line), ...(stored && rules.withQty(stored)), qty };
      return rules.edit(body, rules.lineEdit, rules.isStepQuiet);
    }),
  );

  async function remove(line: Id) {
    quantities.drop(line);
    await edit('removeitem', {}, { line });
  }

  /** Posts or cancels the document. */
  async function close(status: 'P' | 'X', isBooked: boolean) {
    const inStore = pinStore();
    // A quantity changed from here on would reach a closed document.
    Keyboard.dismiss();
    loading.show();
    const isUpToDate = await quantities.flush();
    if (!isUpToDate && status === 'P') return loading.hide();
    const booking = rules.isBookable && ({ record_to_report_profit_loss: isBooked ? 1 : 0 } as const);
    const isStored = () => lastRead.current?.status === status;
    const isClosed = await inStore(() => edit('updatestatus', { status, ...booking }, { isStored }));
    loading.hide();
    if (isClosed) goBack();
  }

  return {
    id,
    reload,
    record: { ...record, isStale: record.isStale || writes.isStale },
    document: record.data,
    edit,
    quantities,
    remove,
    close,
  };
}

export type DraftDocument = ReturnType<typeof useDraftDocument>;
