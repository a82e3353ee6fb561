import type { modStore as Source } from '../en/modStore';

export const modStore: typeof Source = {
  businessEntity: '企业',
  personal: '个人',
};
