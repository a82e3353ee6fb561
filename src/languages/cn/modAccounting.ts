import type { modAccounting as Source } from '../en/modAccounting';

export const modAccounting: typeof Source = {
  availableWeb: '仅在网页版提供',
};
