import type { DraftEdit, InventoryDocument } from '@/actions/ServiceFacade';
import { useParams, useRecord, useReloadReopened, useStack } from '@/components/SharedComponents';
import { pinStore } from '@/services/storeScope';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';
import { KINDS, type Kind } from '../kinds';
import { RULES } from './rules';
import { useInOrder } from './useInOrder';
import { useQuantities } from './useQuantities';

type Edit = { line?: Id; isQuiet?: boolean; send?: (typeof RULES)[Kind]['edit'] };

/** A stock document that is still a draft. Each change is sent by itself and answered with the whole document. */
export function useDraftDocument(kind: Kind) {
  const { id, reload } = useParams('INVENTORY_NAVIGATOR', KINDS[kind].draft);
  const stack = useStack('INVENTORY_NAVIGATOR');
  const record = useRecord<InventoryDocument>(() => KINDS[kind].read(id), { key: id, onFocus: true });
  const { names, lineEdit, withQty, isBookable, edit: usual } = RULES[kind];
  const inOrder = useInOrder();
  const reloadReopened = useReloadReopened();

  /** Tells whether the service has taken the change. */
  async function edit(change: DraftEdit, body: object = {}, { line, isQuiet, send = usual }: Edit = {}) {
    const { status, data } = await inOrder(() => send({ ...names(id, line), ...body }, change, isQuiet));
    if (!status) return false;
    record.replace(data);
    reload?.();
    reloadReopened();
    return true;
  }

  const quantities = useQuantities(async (line, qty) => {
    const stored = record.data?.items?.find((one) => sameId(one.id, line));
    return stored ? edit(lineEdit, { ...withQty(stored), qty }, { line, isQuiet: kind === 'opname' }) : true;
  });

  /** Posts or cancels the document, which ends its time as a draft. */
  async function close(status: 'P' | 'X', isBooked = false) {
    const inStore = pinStore();
    const isUpToDate = await quantities.flush();
    if (!isUpToDate && status === 'P') return;
    const booking = isBookable && { record_to_report_profit_loss: isBooked ? 1 : 0 };
    if (await inStore(() => edit('updatestatus', { status, ...booking }))) stack.goBack();
  }

  return { id, reload, record, document: record.data, edit, quantities, close };
}

export type DraftDocument = ReturnType<typeof useDraftDocument>;
