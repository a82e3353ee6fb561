import type { kit as Source } from '../en/kit';

export const kit: typeof Source = {
  tryAgain: 'Coba lagi',
  loadFailed: 'Data ini gagal dimuat.',
};
