import type { BukalapakOrder } from '@/actions/ServiceFacade';

type Booking = Pick<BukalapakOrder, 'status' | 'history' | 'delivery_booking'>;

export type Scene = 'searching' | 'found' | 'onTheWay' | 'completed';

export const driverOf = ({ delivery_booking }: Booking) => delivery_booking?.driver;
const latest = ({ history }: Booking) => history?.[0]?.status;

export function sceneOf(booking: Booking, isInstant: boolean): Scene {
  if (!isInstant) return 'found';
  if (booking.status !== 'accepted') return 'completed';
  if (latest(booking) === 'Pencarian Driver') return 'searching';
  return latest(booking) === 'Paket Dijemput Driver' || driverOf(booking)?.live_tracking
    ? 'onTheWay'
    : 'found';
}

export function statusTexts(booking: Booking) {
  const texts = [];
  if (booking.status === 'accepted') texts.push(driverOf(booking) ? 'Kurir ditemukan!' : 'Menuggu kurir...');
  if (booking.status === 'remitted') texts.push('Pesanan Selesai!');
  return [...texts, latest(booking)].filter(Boolean) as string[];
}
