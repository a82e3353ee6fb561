import {
  GET_CUSTOMER_TYPES_ACTION,
  GET_PRICE_TIERS_ACTION,
  READ_PRODUCT_ACTION,
  UPDATE_PRODUCT_PRICE_TIER_ACTION,
  type PriceTierRecord,
} from '@/actions/ServiceFacade';
import type { ListOption } from '@/components/SharedComponents';
import { language } from '@/languages';
import { readAll, readRow, Refusal, type ReadResult } from '@/services/factories';
import { update } from '@/services/update';
import type { Id } from '@/state/records';

type Row = { id: Id; name?: string | null };
type Tier = Partial<PriceTierRecord>;

export const readCustomerTypes = () =>
  GET_CUSTOMER_TYPES_ACTION({ sort_column: 'name', sort_type: 'asc', per_page: 1000 });

/** A tier carries only the names of its customer type and variant. One that no longer exists has no id. */
const named = (rows: readonly Row[] = [], value?: string | null): ListOption | null =>
  value ? { id: rows.find(({ name }) => name === value)?.id, value } : null;

export const isTierChoiceGone = (choice: ListOption | null) =>
  choice !== null && choice.id === undefined && choice.value !== language.all;

export const tierValues = (tier: Tier, types?: readonly Row[], variants?: readonly Row[] | null) => ({
  customerType: named(types, tier.customer_type_name) ?? { value: language.all },
  variant: named(variants ?? [], tier.product_variant_name),
  qty_from: Number(tier.qty_from) || 0,
  sell_price: Number(tier.sell_price) || 0,
});
type TierValues = ReturnType<typeof tierValues>;

export const tierBody = (productId: Id, { variant, customerType, ...numbers }: TierValues) => ({
  product_ids: `${productId}|${variant?.id ?? 0}`,
  customer_type_id: customerType.id,
  ...numbers,
});

type Stored = { tier: Tier; types: readonly Row[]; variants?: readonly Row[] | null };

async function readTier(productId: Id, id: Id): Promise<ReadResult<Stored>> {
  const [tier, types, product] = await Promise.all([
    readRow(GET_PRICE_TIERS_ACTION, id, { product_id: productId }),
    readAll(readCustomerTypes()),
    READ_PRODUCT_ACTION(productId),
  ]);
  if (!tier.status) return { status: false, isGone: tier.isGone };
  if (!types.status || !product.status) return { status: false };
  return { status: true, data: { tier: tier.data, types: types.data, variants: product.data.variant } };
}

/** Makes the save of a product's price tiers. */
export const savingTier = (productId: Id) =>
  update(UPDATE_PRODUCT_PRICE_TIER_ACTION, {
    read: (id: Id) => readTier(productId, id),
    values: ({ tier, types, variants }) => tierValues(tier, types, variants),
    body(values) {
      // The tier would apply to everyone, or to every variant.
      if (isTierChoiceGone(values.customerType) || isTierChoiceGone(values.variant))
        throw new Refusal(language.modProduct.tierChoiceGone);
      return tierBody(productId, values);
    },
  });
