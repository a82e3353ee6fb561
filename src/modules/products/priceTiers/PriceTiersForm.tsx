import {
  ADD_PRODUCT_PRICE_TIER_ACTION,
  DELETE_PRODUCT_PRICE_TIER_ACTION,
  GET_CUSTOMER_TYPES_ACTION,
  UPDATE_PRODUCT_PRICE_TIER_ACTION,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  FormScreen,
  Input,
  InputList,
  optionsRetry,
  useDraft,
  useParams,
  useRecord,
  type ListOption,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';

type Row = { id: Id; name?: string | null };

const BY_NAME = { sort_column: 'name', sort_type: 'asc', per_page: 1000 };

export function PriceTiersForm() {
  const { product, id, ...tier } = useParams('PRODUCT_NAVIGATOR', 'PRICE_TIERS_FORM_SCREEN');
  const types = useRecord<Row[]>(() => GET_CUSTOMER_TYPES_ACTION(BY_NAME));
  const all: ListOption = { value: language.all };
  const optionsOf = (rows: readonly Row[] = []) => [
    all,
    ...rows.map((row) => ({ ...row, value: row.name || '-' })),
  ];
  const customerTypes = optionsOf(types.data);
  const variants = optionsOf(product.variant ?? []);
  // A tier carries only the names of its customer type and variant, not their ids.
  const named = (options: ListOption[], name?: string | null) =>
    options.find((option) => option.id !== undefined && option.value === name) ?? null;

  // A tier for all customers must not switch to the first type just by being opened.
  const storedType = tier.customer_type_name ? named(customerTypes, tier.customer_type_name) : all;
  const { values, set, text } = useDraft({
    customerType: id === undefined ? (customerTypes[1] ?? null) : storedType,
    variant: named(variants, tier.product_variant_name),
    qty_from: id === undefined ? 1 : Number(tier.qty_from) || 0,
    sell_price: Number(tier.sell_price) || 0,
  });
  // Saved with nothing chosen, a tier whose name matches no option would apply to everyone or to every variant.
  const isTypeGone = Boolean(tier.customer_type_name) && !values.customerType;
  const isVariantGone = Boolean(tier.product_variant_name) && !values.variant;

  const hasFailed = types.phase === 'failed';

  function save() {
    const body = {
      product_ids: `${product.id}|${values.variant?.id ?? 0}`,
      customer_type_id: values.customerType?.id,
      qty_from: values.qty_from,
      sell_price: values.sell_price,
    };
    return id === undefined
      ? ADD_PRODUCT_PRICE_TIER_ACTION(body)
      : UPDATE_PRODUCT_PRICE_TIER_ACTION(body, id);
  }

  return (
    <FormScreen
      record={hasFailed ? undefined : types}
      onSave={hasFailed || isTypeGone || isVariantGone ? undefined : save}
    >
      <InputList
        title={language.customerType}
        placeholder={tier.customer_type_name ?? undefined}
        errMsg={isTypeGone && language.modProduct.tierChoiceGone}
        data={customerTypes}
        value={values.customerType}
        onChange={(customerType) => set({ customerType })}
        {...optionsRetry(types)}
      />
      <InputList
        title={language.variant}
        maxHeight={140}
        placeholder={tier.product_variant_name ?? undefined}
        errMsg={isVariantGone && language.modProduct.tierChoiceGone}
        data={variants}
        value={values.variant}
        onChange={(variant) => set({ variant })}
      />
      <Input decimal title={language.startQty} {...text('qty_from')} />
      <Input decimal currency title={language.sellPrice} {...text('sell_price')} />
      {id !== undefined && <DeleteRecord onDelete={() => DELETE_PRODUCT_PRICE_TIER_ACTION(id)} />}
    </FormScreen>
  );
}
