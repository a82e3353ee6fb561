import type { finder as Source } from '../en/finder';

export const finder: typeof Source = { order_need_process: 'Perlu diproses' };
