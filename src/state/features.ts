import type { Id } from './records';
import { makeSlice } from './slice';

type Entry = Record<string, unknown>;

export const dashboard = makeSlice(
  'dashboard',
  {
    _news: [] as Entry[],
    _compareSale: undefined as Entry | undefined,
    _dashboardF: undefined as Entry | undefined,
    _dashboardH: undefined as Entry | undefined,
    _dashboardC: undefined as Entry | undefined,
    _clickCsat: false,
  },
  {
    setNews: '_news',
    setCompareSale: '_compareSale',
    setDashboardF: '_dashboardF',
    setDashboardH: '_dashboardH',
    setDashboardC: '_dashboardC',
    setClickCsat: '_clickCsat',
  },
);

export const products = makeSlice(
  'products',
  { product: {} as Entry, deleted: [] as Id[] },
  { setProduct: 'product' },
  { addDeletedProduct: (state, id: Id) => ({ ...state, deleted: [...state.deleted, id] }) },
);

export const transaction = makeSlice(
  'transaction',
  { attachment: [] as Entry[] },
  { setAttachment: 'attachment' },
);
