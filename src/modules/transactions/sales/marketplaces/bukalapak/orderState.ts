import type { BukalapakOrder, MarketplaceLine } from '@/actions/ServiceFacade';
import { isOn } from '@/utils';

/** Any other status counts as a new order. */
const AFTERWARDS = [
  'accepted',
  'delivered',
  'received',
  'remitted',
  'refunded',
  'rejected',
  'cancelled',
  'expired',
];

export const isNew = ({ status = '' }: BukalapakOrder) => !AFTERWARDS.includes(status);
export const isAccepted = ({ status }: BukalapakOrder) => status === 'accepted';
/** An unknown delivery type has no way to be booked. */
export const canDeliver = ({ option_shipping }: BukalapakOrder) =>
  ['pick up', 'drop off', 'both', 'x'].some((type) => type === option_shipping);
/** Whether a courier fetches the parcel. With "both", the seller may have chosen to bring it to the counter. */
export const isFetched = ({ option_shipping, history, delivery_booking }: BukalapakOrder) =>
  option_shipping === 'pick up' ||
  (option_shipping === 'both' && Boolean(history?.length || delivery_booking?.driver));
/** An order can be rejected until a courier is booked. */
export const canReject = (order: BukalapakOrder) => isNew(order) || (isAccepted(order) && !order.awb);
/** Besides paired and unpaired lines there are others, which block nothing. */
export const isUnpaired = ({ status_pair }: MarketplaceLine) => Number(status_pair) === 2;
export const isEdited = ({ products = [] }: BukalapakOrder) => products.some((line) => isOn(line.is_edited));
