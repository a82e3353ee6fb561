import { useState } from 'react';
import { COPY_PRODUCT_ACTION } from '@/actions/ServiceFacade';
import { FirstFields, ProductSections } from '../shared/ProductSections';
import { useProductDraft } from '../shared/useProductDraft';
import { useProductLookups } from '../shared/useProductLookups';
import { commaError, FormScreen, Row, SwitchLabel, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { isOn } from '@/utils/values';
import { copiedValues, copyBody } from './copyBody';

export function CopyProduct() {
  const source = useParams('PRODUCT_NAVIGATOR', 'COPY_PRODUCT_SCREEN');
  const draft = useProductDraft(copiedValues(source));
  const lookups = useProductLookups();
  const [parts, setParts] = useState({ copyPhotos: true, copyPriceTiers: true, copyVariants: true });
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
      check={() => draft.values.collections.map(commaError).find(Boolean)}
      onSave={draft.values.name.trim() ? save : undefined}
    >
      <Row title={source.name} subtitle={source.sku} image={source.photo_md ?? null} />
      {part('copyPhotos')}
      {part('copyPriceTiers')}
      {isOn(source.has_variant) && part('copyVariants')}
      <FirstFields {...fields} />
      <ProductSections {...fields} />
    </FormScreen>
  );
}

export const CopyProductFranchisor = CopyProduct;
