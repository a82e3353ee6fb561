import { ADD_PRODUCT_PRICE_TIER_ACTION, DELETE_PRODUCT_PRICE_TIER_ACTION } from '@/actions/ServiceFacade';
import { useOpenProduct } from '../shared/useOpenProduct';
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
import { isTierChoiceGone, readCustomerTypes, savingTier, tierBody, tierValues } from './saveTier';

type Row = { id: Id; name?: string | null };

const optionsOf = (rows?: readonly Row[] | null): ListOption[] => [
  { value: language.all },
  ...(rows ?? []).map(({ id, name }) => ({ id, value: name || '-' })),
];

export function PriceTiersForm() {
  const { productId, id, ...tier } = useParams('PRODUCT_NAVIGATOR', 'PRICE_TIERS_FORM_SCREEN');
  const { product, ...record } = useOpenProduct(productId);
  const types = useRecord<Row[]>(readCustomerTypes);
  const customerTypes = optionsOf(types.data);
  const draft = useDraft({
    ...tierValues(tier, types.data, product.variant),
    ...(id === undefined && { customerType: customerTypes[1] ?? { value: language.all }, qty_from: 1 }),
  });
  const { values, set, text } = draft;
  const isTypeGone = isTierChoiceGone(values.customerType);
  const isVariantGone = isTierChoiceGone(values.variant);
  const hasFailed = types.phase === 'failed';
  const save = () =>
    id === undefined
      ? ADD_PRODUCT_PRICE_TIER_ACTION(tierBody(productId, values))
      : savingTier(productId)(draft, id);

  return (
    <FormScreen
      // Without the customer types, their field offers the retry.
      record={hasFailed || record.phase !== 'ready' ? record : types}
      onSave={hasFailed || isTypeGone || isVariantGone ? undefined : save}
    >
      <InputList
        title={language.customerType}
        errMsg={isTypeGone && language.modProduct.tierChoiceGone}
        data={customerTypes}
        value={values.customerType}
        onChange={(customerType) => set({ customerType })}
        {...optionsRetry(types)}
      />
      <InputList
        title={language.variant}
        maxHeight={140}
        errMsg={isVariantGone && language.modProduct.tierChoiceGone}
        data={optionsOf(product.variant)}
        value={values.variant}
        onChange={(variant) => set({ variant })}
      />
      <Input decimal title={language.startQty} {...text('qty_from')} />
      <Input decimal currency title={language.sellPrice} {...text('sell_price')} />
      {id !== undefined && <DeleteRecord onDelete={() => DELETE_PRODUCT_PRICE_TIER_ACTION(id)} />}
    </FormScreen>
  );
}
