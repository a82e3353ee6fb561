import type { modStore as Source } from '../en/modStore';

export const modStore: typeof Source = {
  businessEntity: 'Badan usaha',
  personal: 'Perorangan',
  noOtherStore: 'Anda belum punya toko lain. Tambahkan di menu Toko Anda.',
};
