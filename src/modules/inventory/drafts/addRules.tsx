import {
  GET_PRODUCT_VARIANT_ONLY_ACTION,
  GET_PRODUCT_VARIANT_SEARCH_2_ACTION,
  GET_PRODUCT_VARIANT_SEARCH_ACTION,
  UPDATE_INVENTORY_OUTGOING_EVERYTHING_ACTION,
  type DecimalValue,
  type DraftBody,
} from '@/actions/ServiceFacade';
import { Input, InputDate, InputTime, SwitchLabel, type Draft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { formatWithLocale } from '@/utils';
import type { StockDocumentKind } from '../kinds';
import { trackingOf } from '../lineLayouts';
import {
  stockCountParam,
  countKeyOf,
  inStock,
  keyOf,
  nameWithUnit,
  productIds,
  unitIds,
  type StockGoods,
} from './goods';
import { currentTime, expiryAndRack, RULES } from './rules';

/** The add form: the picked products and the values that apply to all of them. */
export type Entry = {
  goods: StockGoods[];
  qty: DecimalValue;
  new_buy_price: DecimalValue;
  rack: string;
  expired_date: string;
  time: string;
  isOldestFirst: boolean;
};

/** These fields reset after each addition; the price and the FIFO choice stay. */
export const freshEntry = () => ({
  goods: [],
  qty: '1.00',
  rack: '',
  expired_date: formatWithLocale(),
  time: currentTime(),
});

type AddRules = {
  read: typeof GET_PRODUCT_VARIANT_ONLY_ACTION;
  /** Extra search params. */
  query?: object;
  keyOf: (goods: StockGoods) => string;
  textOf: (goods: StockGoods) => string;
  fields: (draft: Draft<Entry>) => React.ReactNode;
  body: (entry: Entry) => DraftBody;
  send?: (entry: Entry) => (typeof RULES)[StockDocumentKind]['edit'];
};

const byUnit = {
  read: GET_PRODUCT_VARIANT_SEARCH_2_ACTION,
  query: { is_simple_paginate: '1' },
  keyOf,
  textOf: nameWithUnit,
};

const rackField = ({ text }: Draft<Entry>) => (
  <Input title={language.modInventory.rack} placeholder={language.modInventory.inputRack} {...text('rack')} />
);

/** If any picked product tracks expiry date or rack, those fields apply to all of them. */
const modeOf = ({ goods }: Entry) =>
  ['1', '2'].find((mode) => goods.some(({ expired_fifo }) => String(expired_fifo) === mode));

export const ADDING: Record<StockDocumentKind, AddRules> = {
  incoming: {
    read: GET_PRODUCT_VARIANT_ONLY_ACTION,
    keyOf: ({ product_id }) => String(product_id),
    textOf: ({ name }) => name,
    fields: (draft) => (
      <>
        <Input decimal currency title={language.modGlobal.buyPrice} {...draft.text('new_buy_price')} />
        {rackField(draft)}
      </>
    ),
    body: ({ goods, qty, new_buy_price, rack }) => ({
      new_buy_price,
      product_ids: productIds(goods),
      qty,
      type: 'I',
      ...(rack && { rack }),
    }),
  },
  outgoing: {
    ...byUnit,
    fields: ({ values, set }) => (
      <SwitchLabel
        label={language.stockDraft.oldestFirst}
        value={values.isOldestFirst}
        onSwitch={(isOldestFirst) => set({ isOldestFirst })}
      />
    ),
    body: ({ goods, qty }) => ({
      product_ids: productIds(goods),
      product_uom_id: unitIds(goods),
      qty,
      type: 'O',
    }),
    send:
      ({ isOldestFirst }) =>
      (body, edit) =>
        UPDATE_INVENTORY_OUTGOING_EVERYTHING_ACTION(body, edit, isOldestFirst),
  },
  production: {
    ...byUnit,
    fields: (draft) => {
      const { values, set } = draft;
      const { date, rack } = trackingOf({ expired_fifo: modeOf(values) });
      return (
        <>
          {date && (
            <InputDate
              title={language.modCustomer.expiryDate}
              value={values.expired_date}
              onChange={(expired_date) => set({ expired_date })}
            />
          )}
          {rack && rackField(draft)}
        </>
      );
    },
    body: (entry) => ({
      product_ids: productIds(entry.goods),
      product_uom_id: unitIds(entry.goods),
      qty: entry.qty,
      type: 'P',
      ...expiryAndRack({ ...entry, expired_fifo: modeOf(entry) }),
    }),
  },
  opname: {
    read: GET_PRODUCT_VARIANT_SEARCH_ACTION,
    keyOf: countKeyOf,
    textOf: ({ name }) => name,
    fields: ({ values, set }) => (
      <InputTime title={language.modGlobal.time} value={values.time} onChange={(time) => set({ time })} />
    ),
    body: ({ goods, qty, time }) => ({ product_ids: stockCountParam(goods, qty), time }),
  },
};

export const searchFor = ({ query }: AddRules) => ({ per_page: '15', page: '1', ...inStock, ...query });
