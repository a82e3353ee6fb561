import { useState } from 'react';
import { COPY_PRODUCT_ACTION } from '@/actions/ServiceFacade';
import { collectionError, freeQuestion } from '../shared/body';
import { FirstFields, ProductSections } from '../shared/ProductSections';
import { useProductDraft } from '../shared/useProductDraft';
import { useProductLookups } from '../shared/useProductLookups';
import { FormScreen, Row, SwitchLabel, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { isOn } from '@/utils/values';
import { copiedValues, copyBody } from './copyBody';

export function CopyProduct() {
  const source = useParams('PRODUCT_NAVIGATOR', 'COPY_PRODUCT_SCREEN');
  const draft = useProductDraft(copiedValues(source));
  const lookups = useProductLookups();
  const [parts, setParts] = useState({ copyPhotos: true, copyPriceTiers: true, copyVariants: true });
  const hasVariant = isOn(source.has_variant);
  const hasOnlineShop = isOn(useSelectedStore().is_onlineshop);
  const fields = { form: 'copy', draft, lookups } as const;

  const part = (name: keyof typeof parts) => (
    <SwitchLabel
      label={language.productForm[name]}
      value={parts[name]}
      onSwitch={(isCopied) => setParts({ ...parts, [name]: isCopied })}
    />
  );
  const save = () => COPY_PRODUCT_ACTION(copyBody(source, draft.values, lookups.lists, parts));

  return (
    <FormScreen
      check={() => collectionError(draft.values.collections)}
      question={freeQuestion(
        draft.values,
        hasVariant && parts.copyVariants ? [] : [draft.values.sellPriceOnline],
        hasOnlineShop,
      )}
      onSave={draft.values.name.trim() ? save : undefined}
    >
      <Row title={source.name} subtitle={source.sku} image={source.photo_md ?? null} />
      {part('copyPhotos')}
      {part('copyPriceTiers')}
      {hasVariant && part('copyVariants')}
      <FirstFields {...fields} />
      <ProductSections {...fields} />
    </FormScreen>
  );
}

export const CopyProductFranchisor = CopyProduct;
