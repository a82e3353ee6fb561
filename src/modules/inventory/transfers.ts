import type { InventoryTransfer } from '@/actions/ServiceFacade';

/** Sent by another store and not yet received. */
export const isInTransit = ({ ref_status }: InventoryTransfer) => ref_status === 'D';

export const transferDates = ({ fdate, fref_date }: InventoryTransfer) =>
  [fdate, fref_date].filter(Boolean).join(' - ');
