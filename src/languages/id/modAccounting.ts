import type { modAccounting as Source } from '../en/modAccounting';

export const modAccounting: typeof Source = {
  availableWeb: 'Tersedia di web',
};
