import type { ComponentNode, PacketComponentRecord, ProductComboRecord } from '@/actions/ServiceFacade';
import { productIds, unitIds, type GoodsInUnit } from '@/components/SharedComponents';
import type { Flag, Id, StoreRecord } from '@/state/records';
import { formatWithLocale, isOn, toFlag } from '@/utils';

const TEXTS = ['name', 'sku', 'description', 'meta_keywords', 'meta_description'] as const;
const NUMBERS = [
  'sell_price',
  'sell_price_pos',
  'buy_price',
  'market_price',
  'comission',
  'min_order',
  'max_order',
  'loyalty_points',
  'weight',
] as const;
const FLAGS = [
  'pos_sell_price_dynamic',
  'published',
  'is_out_stock',
  'require_shipping',
  'pos_hidden',
  'published_kiosk',
  'non_taxable',
] as const;

export type PacketNumber = (typeof NUMBERS)[number];
export type PacketFlag = (typeof FLAGS)[number];

/** Form values, under the service's field names. */
export type PacketValues = { [Name in (typeof TEXTS)[number]]: string } & {
  [Name in PacketNumber]: number | null;
} & { [Name in PacketFlag]: Flag } & { published_date: string; goods: GoodsInUnit[] };

const fill = <Name extends string, Value>(names: readonly Name[], of: (name: Name) => Value) =>
  Object.fromEntries(names.map((name) => [name, of(name)])) as Record<Name, Value>;

const numberOrNull = (stored: unknown) => {
  const number = Number.parseFloat(String(stored));
  return Number.isNaN(number) ? null : number;
};

const isRealId = (id: unknown): id is Id => Boolean(id) && id !== '0';

/** A component's id in requests: the product id, or "product|variant". */
const refOf = ({ product_id = '', product_variant_id }: PacketComponentRecord) =>
  isRealId(product_variant_id) ? `${product_id}|${product_variant_id}` : product_id;

function goodsOf(component: PacketComponentRecord): GoodsInUnit {
  const { product_variant_sku, product_sku, product_name, product_variant_name, product_uom } = component;
  const parts = [product_variant_sku || product_sku, product_name, product_variant_name];
  return { product_id: refOf(component), name: parts.filter(Boolean).join(' - '), product_uom };
}

export const packetValues = (packet: ProductComboRecord): PacketValues => ({
  ...fill(TEXTS, (name) => String(packet[name] ?? '')),
  ...fill(NUMBERS, (name) => numberOrNull(packet[name])),
  ...fill(FLAGS, (name): Flag => toFlag(packet[name])),
  published_date: packet.published_date || formatWithLocale(),
  goods: (packet.items?.data ?? []).map(goodsOf),
});

export const newPacket = (): PacketValues => ({
  ...fill(TEXTS, () => ''),
  ...fill(NUMBERS, () => 0),
  ...fill(FLAGS, (): Flag => 0),
  published: 1,
  published_date: formatWithLocale(),
  goods: [],
});

/** Unit ids are sent only while the contents are editable. */
export const packetBody = ({ goods, ...fields }: PacketValues, hasUnits = true) => ({
  ...fields,
  items: productIds(goods),
  ...(hasUnits && { product_uom_id: unitIds(goods) }),
});

export const canSavePacket = ({ name, goods, sell_price, sell_price_pos }: PacketValues) =>
  name !== '' && goods.length > 0 && Number(sell_price) > 0 && Number(sell_price_pos) > 0;

export const canSeeBuyPrice = ({ role_id, is_hide_buy_price, is_supervisor }: Partial<StoreRecord>) =>
  role_id !== 'AS' || !isOn(is_hide_buy_price) || isOn(is_supervisor);

export const componentTree = (components?: readonly PacketComponentRecord[] | null): ComponentNode[] =>
  (components ?? []).map(({ children, ...component }) => ({
    ...component,
    name: component.product_name ?? '',
    children: componentTree(children?.data),
  }));
