import { sceneOf, statusTexts } from './booking';

const state = (status: string, latest?: string, driver?: { live_tracking?: string }) => ({
  status,
  history: latest ? [{ status: latest }, { status: 'Pesanan Dibuat' }] : [],
  delivery_booking: { driver },
});

it.each([
  [state('accepted', 'Pencarian Driver'), true, 'searching'],
  [state('accepted', 'Driver Ditemukan', {}), true, 'found'],
  [state('accepted', 'Paket Dijemput Driver', {}), true, 'onTheWay'],
  [state('accepted', 'Driver Ditemukan', { live_tracking: 'https://track.test' }), true, 'onTheWay'],
  [state('delivered'), false, 'found'],
  [state('remitted', 'Paket Dijemput Driver', {}), true, 'completed'],
])('shows one stage of a delivery', (booking, isInstant, scene) => {
  expect(sceneOf(booking, isInstant)).toBe(scene);
});

it('shows the known courier details', () => {
  expect(statusTexts(state('accepted', 'Pencarian Driver'))).toEqual([
    'Menuggu kurir...',
    'Pencarian Driver',
  ]);
  expect(statusTexts(state('remitted'))).toEqual(['Pesanan Selesai!']);
});
