import type { Named, ProductBody, ProductRecord } from '@/actions/ServiceFacade';
import { commaError } from '@/components/SharedComponents';
import { language } from '@/languages';
import { isOn } from '@/utils/values';
import {
  PRICE_LEVEL_FIELDS,
  PRODUCT_FIELDS,
  type FieldName,
  type FieldRows,
  type ProductFormState,
} from './fields';

/** The lookup lists of a product form; one that failed to load is empty. */
export type ProductLists = {
  [List in 'groups' | 'collections' | 'brands' | 'conditions' | 'units']: Named[];
};

/** Collections go by their names, joined by commas: one with a comma in its name would be taken for two. */
export function collectionError(names: readonly string[] = []) {
  const wrong = names.find(commaError);
  return wrong && `${language.modProduct.renameCollection} "${wrong}"`;
}

/** For a save that doesn't change the collections: it leaves them out if one of them can't be named. */
export function unchangedCollections({ collections = [] }: Pick<ProductRecord, 'collections'>) {
  const names = collections.map(({ name }) => name);
  return names.every((name) => name && !commaError(name)) ? { collection_names: names.join(',') } : {};
}

export const unitLabel = ({ id, name }: Named) => `${id} - ${name}`;

const idOf = (rows: Named[] = [], text: string, textOf = ({ name }: Named) => name) =>
  rows.findLast((row) => textOf(row) === text)?.id;

/** The request body for the given fields. Groups, brands and units are sent by id where that is known. */
export function productBody(
  names: readonly FieldName[],
  values: ProductFormState,
  lists: Partial<ProductLists> = {},
) {
  const body: ProductBody = {};
  for (const name of names) {
    const { bodyKey, within } = PRODUCT_FIELDS[name] as { bodyKey: string; within?: 'product_franchisor' };
    if (!bodyKey) continue;
    const place = within ? (body[within] ??= {}) : body;
    const value = values[name];
    Object.assign(place, { [bodyKey]: Array.isArray(value) ? value.join(',') : value });
  }
  const ids = {
    uom: names.includes('measurementUnit') && idOf(lists.units, values.measurementUnit, unitLabel),
    product_group_id: names.includes('group') && idOf(lists.groups, values.group),
    brand_id: names.includes('brand') && idOf(lists.brands, values.brand),
  };
  for (const [bodyKey, id] of Object.entries(ids)) if (id) Object.assign(body, { [bodyKey]: id });
  return body;
}

const common: FieldName[] = [
  'sku',
  'name',
  'notes',
  'buyPrice',
  'marketPrice',
  'comission',
  'isComissionPercentage',
  'loyaltyPoint',
  'measurementUnit',
  'metaKeywords',
  'metaDescription',
  'description',
  'trackInventory',
  'stockQty',
  'lowStockAlert',
  'outStock',
  'requireShipping',
  'weight',
  'group',
  'brand',
  'collections',
  'sellPrice',
  'sellPriceOnline',
  'isNewRelease',
  'condition',
  'isDynamicPrice',
  'tax',
  'posHidden',
  'isReadyPublish',
  'publishDate',
];
const copied: FieldName[] = [...common, 'alt_name', 'minOrder', 'maxOrder'];

/** The layout of the edit form. */
export const EDITED_FIELDS = [
  'name',
  'alt_name',
  'group',
  ['sku', 'barcode'],
  'brand',
  'condition',
  'collections',
  'description',
  'notes',
  'tax',
  'sales',
  'loyaltyPoint',
] as const;
const edited: FieldName[] = EDITED_FIELDS.flat();

export type ProductFormKind = 'copy' | 'plain' | 'franchisor' | 'edit' | 'editFranchisor';

const FORMS: Record<ProductFormKind, FieldName[]> = {
  copy: copied,
  plain: [...copied, 'barcode', 'qtyFastMoving', 'hasVariant', 'sameSellPrice'],
  franchisor: [...common, 'hasVariant', 'sameSellPrice', 'mustBuy', 'sellToBranch', ...PRICE_LEVEL_FIELDS],
  edit: edited,
  editFranchisor: edited.filter((name) => name !== 'barcode'),
};

/** Filters rows of fields down to those that a form has. */
export const offeredFields = (form: ProductFormKind, fields: FieldRows): FieldName[][] =>
  fields.flatMap((row) => {
    const own = [row].flat().filter((name) => FORMS[form].includes(name));
    return own.length ? [own] : [];
  });

const stock = ['stock_qty', 'low_stock_alert', 'qty_fast_moving'];

/** The online price, which a store with an online shop can tie to the in-store price. */
export const onlinePrice = (
  { sameSellPrice, sellPrice, sellPriceOnline }: ProductFormState,
  hasOnlineShop: boolean,
) => (isOn(sameSellPrice) && hasOnlineShop ? sellPrice : sellPriceOnline);

/** Asked before a save, so that nobody gives a product away by not looking at its online price. */
export const freeQuestion = (
  { isReadyPublish }: ProductFormState,
  onlinePrices: readonly unknown[],
  hasOnlineShop: boolean,
) =>
  hasOnlineShop && isOn(isReadyPublish) && onlinePrices.includes(0)
    ? language.productForm.freeOnline
    : undefined;

export function toProductBody(
  form: ProductFormKind,
  values: ProductFormState,
  lists: Partial<ProductLists>,
  { hasOnlineShop = false } = {},
): ProductBody {
  const sellPriceOnline = onlinePrice(values, hasOnlineShop);
  const body = productBody(FORMS[form], { ...values, sellPriceOnline }, lists);
  if (isOn(values.trackInventory)) return body;
  const untracked = stock.filter((bodyKey) => bodyKey in body).map((bodyKey) => [bodyKey, null]);
  return { ...body, ...Object.fromEntries(untracked) };
}
