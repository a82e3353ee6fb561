import {
  ADD_PRODUCT_PRICE_TIER_ACTION,
  DELETE_PRODUCT_PRICE_TIER_ACTION,
  GET_CUSTOMER_TYPES_ACTION,
  GET_PRICE_TIERS_ACTION,
  UPDATE_PRODUCT_PRICE_TIER_ACTION,
  type PriceTierRecord,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  FormScreen,
  Input,
  InputList,
  optionsRetry,
  saveLatest,
  useDraft,
  useParams,
  useRecord,
  type ListOption,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { toast } from '@/state/overlays';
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

  const valuesOf = (stored: Partial<PriceTierRecord>) => ({
    // A tier for all customers must not switch to the first type just by being opened.
    customerType: stored.customer_type_name ? named(customerTypes, stored.customer_type_name) : all,
    variant: named(variants, stored.product_variant_name),
    qty_from: Number(stored.qty_from) || 0,
    sell_price: Number(stored.sell_price) || 0,
  });
  const draft = useDraft({
    ...valuesOf(tier),
    ...(id === undefined && { customerType: customerTypes[1] ?? null, qty_from: 1 }),
  });
  const { values, set, text } = draft;
  // Saved with nothing chosen, a tier whose name matches no option would apply to everyone or to every variant.
  const lacksType = (stored: Partial<PriceTierRecord>, { customerType }: typeof values) =>
    Boolean(stored.customer_type_name) && !customerType;
  const lacksVariant = (stored: Partial<PriceTierRecord>, { variant }: typeof values) =>
    Boolean(stored.product_variant_name) && !variant;
  const isTypeGone = lacksType(tier, values);
  const isVariantGone = lacksVariant(tier, values);

  const hasFailed = types.phase === 'failed';

  const bodyOf = ({ variant, customerType, ...numbers }: typeof values) => ({
    product_ids: `${product.id}|${variant?.id ?? 0}`,
    customer_type_id: customerType?.id,
    ...numbers,
  });
  async function update(tierId: Id, latest: PriceTierRecord) {
    const next = draft.over(valuesOf(latest));
    if (!lacksType(latest, next) && !lacksVariant(latest, next))
      return UPDATE_PRODUCT_PRICE_TIER_ACTION(bodyOf(next), tierId);
    // A colleague has just added the type, so the next try needs it among the options.
    void types.reload();
    toast.error(language.notReadAgain);
    return { status: false as const };
  }
  const save = () =>
    id === undefined
      ? ADD_PRODUCT_PRICE_TIER_ACTION(bodyOf(values))
      : saveLatest(
          () => readRow(GET_PRICE_TIERS_ACTION({ product_id: product.id }), id),
          (latest) => update(id, latest),
        );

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
