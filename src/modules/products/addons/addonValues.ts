import type { AddonBody, AddonProductRecord, Named } from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';

export type AddonValues = Pick<AddonBody, 'name' | 'price' | 'product_qty'> & {
  /** The stock item that the add-on consumes: a product id, or "product|variant". */
  link: { product_id: Id; name: string } | null;
  groups: Named[];
  products: Named[];
};

export const NEW_ADDON: AddonValues = {
  name: '',
  price: '0',
  product_qty: '0',
  link: null,
  groups: [],
  products: [],
};

export function addonValues(addon: AddonProductRecord): AddonValues {
  const { product_id, product_variant_id } = addon;
  const key = product_variant_id ? `${product_id}|${product_variant_id}` : product_id;
  return {
    name: addon.name,
    price: addon.price,
    product_qty: addon.product_qty,
    link: product_id && key ? { product_id: key, name: addon.product_name ?? '' } : null,
    groups: addon.valid_product_groups ?? [],
    products: (addon.valid_products ?? []).map(({ pivot, id, name }) => ({
      id: pivot?.product_id ?? id,
      name,
    })),
  };
}

const idsOf = (records: Named[]) => records.map(({ id }) => id).join(',');

export const addonBody = ({ link, groups, products, ...fields }: AddonValues): AddonBody => ({
  ...fields,
  link_product: link?.product_id,
  valid_product_groups: idsOf(groups),
  valid_products: idsOf(products),
});
