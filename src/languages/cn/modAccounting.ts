import type { modAccounting as Source } from '../en/modAccounting';

export const modAccounting: typeof Source = {
  availableWeb: '可在网店购买',
};
