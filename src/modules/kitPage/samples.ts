import { config } from '@/actions/ServiceFacade';
import { wait } from '@/utils/values';

export const LONG_NAME = 'Kopi Susu Gula Aren Ukuran Besar dengan Tambahan Boba dan Krim Keju';
export const MONAS = { latitude: -6.1754, longitude: 106.8272 };

export const tree = [
  { id: 1, name: 'Minuman', children: [{ id: 2, name: LONG_NAME }] },
  { id: 3, name: 'Makanan' },
];

export const picture = () => `${config.BASE_URL}/pictures/logo/kopi-senja.svg?name=Kopi%20Senja`;

export const noop = () => undefined;

/** Fake requests, so that this page changes no data. */
export const accept = () => wait(600).then(() => ({ status: true }));
export const refuse = () => wait(600).then(() => ({ status: false }));
