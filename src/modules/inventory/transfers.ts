import type { InventoryTransfer } from '@/actions/ServiceFacade';

/** Sent by another store, and not received yet. */
export const isUnderway = ({ ref_status }: InventoryTransfer) => ref_status === 'D';

/** When it was sent and, if so, received. */
export const transferDates = ({ fdate, fref_date }: InventoryTransfer) =>
  [fdate, fref_date].filter(Boolean).join(' - ');
