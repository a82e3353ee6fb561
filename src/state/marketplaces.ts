import { makeSlice } from './slice';

type Entry = Record<string, unknown>;

export const lazadaOrder = makeSlice(
  'lazadaOrder',
  {
    lazadaOrder: [] as Entry[],
    lazadaOrderDetail: [] as Entry[],
    lazadaMerchant: [] as Entry[],
    lazadaZemtakProduct: [] as Entry[],
    lazadaSearchZemtakProduct: [] as Entry[],
    lazadaPage: 1 as number,
    lazadaLastPage: undefined as number | undefined,
    lazadaTotalSaved: 0 as number,
    lazadaTotalUnsaved: 0 as number,
  },
  {
    setLazadaOrder: 'lazadaOrder',
    setLazadaOrderDetail: 'lazadaOrderDetail',
    setLazadaMerchant: 'lazadaMerchant',
    setLazadaZemtakProduct: 'lazadaZemtakProduct',
    setLazadaSearchZemtakProduct: 'lazadaSearchZemtakProduct',
    setLazadaPage: 'lazadaPage',
    setLazadaLastPage: 'lazadaLastPage',
    setLazadaTotalSaved: 'lazadaTotalSaved',
    setLazadaTotalUnsaved: 'lazadaTotalUnsaved',
  },
);

export const bukalapakOrder = makeSlice(
  'bukalapakOrder',
  {
    bukalapakOrder: [] as Entry[],
    bukalapakOrderDetail: [] as Entry[],
    bukalapakMerchant: [] as Entry[],
    /** The selected product; an empty array until one is selected. */
    bukalapakZemtakProduct: [] as Entry | Entry[],
    bukalapakSearchZemtakProduct: [] as Entry[],
    bukalapakPage: 1 as number,
    bukalapakLastPage: undefined as number | undefined,
    bukalapakTotalSaved: 0 as number,
    bukalapakTotalUnsaved: 0 as number,
  },
  {
    setBukalapakOrder: 'bukalapakOrder',
    setBukalapakOrderDetail: 'bukalapakOrderDetail',
    setBukalapakMerchant: 'bukalapakMerchant',
    setBukalapakZemtakProduct: 'bukalapakZemtakProduct',
    setBukalapakSearchZemtakProduct: 'bukalapakSearchZemtakProduct',
    setBukalapakPage: 'bukalapakPage',
    setBukalapakLastPage: 'bukalapakLastPage',
    setBukalapakTotalSaved: 'bukalapakTotalSaved',
    setBukalapakTotalUnsaved: 'bukalapakTotalUnsaved',
  },
);

export const blibliOrder = makeSlice(
  'blibliOrder',
  {
    blibliOrder: [] as Entry[],
  },
  {
    setBlibliOrder: 'blibliOrder',
  },
);

export const shopeeOrder = makeSlice(
  'shopeeOrder',
  {
    shopeeOrder: [] as Entry[],
    shopeeMerchant: [] as Entry[],
    shopeePage: 1 as number,
    shopeeLastPage: undefined as number | undefined,
    shopeeTotalSaved: 0 as number,
    shopeeTotalUnsaved: 0 as number,
  },
  {
    setShopeeOrder: 'shopeeOrder',
    setShopeeMerchant: 'shopeeMerchant',
    setShopeePage: 'shopeePage',
    setShopeeLastPage: 'shopeeLastPage',
    setShopeeTotalSaved: 'shopeeTotalSaved',
    setShopeeTotalUnsaved: 'shopeeTotalUnsaved',
  },
);
