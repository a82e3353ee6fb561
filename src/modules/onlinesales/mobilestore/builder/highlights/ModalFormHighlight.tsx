import {
  DELETE_MASTER_MOBILE_STORE_ACTION,
  STORE_HIGHLIGHT_MOBILE_STORE_ACTION,
  type MobileHighlightDetail,
} from '@/actions/ServiceFacade';
import { Input, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { ContentForm } from '../kit/ContentForm';
import { MIN_PRODUCTS, ProductsField } from '../kit/ProductsField';
import type { OpeningProps } from '../kit/useRecordDialog';

export function ModalFormHighlight({ record, ...dialog }: OpeningProps<MobileHighlightDetail>) {
  const { highlightTitle, productHighlight, productInTheHighlight } = language.modMobileStore;
  const draft = useDraft({ name: record?.name ?? '', products: record?.products ?? [] });
  const { name, products } = draft.values;
  const save = () =>
    STORE_HIGHLIGHT_MOBILE_STORE_ACTION(
      { name, products: products.map(({ product_id, variant_id }) => ({ product_id, variant_id })) },
      record?.id,
    );
  return (
    <ContentForm
      {...dialog}
      title={`${record ? language.edit : language.add} ${productHighlight.toLowerCase()}`}
      isChanged={draft.isChanged && (name !== '' || products.length > 0)}
      onSave={name && products.length >= MIN_PRODUCTS ? save : undefined}
      onDelete={record && (() => DELETE_MASTER_MOBILE_STORE_ACTION('highlight', record.id))}
    >
      <Input title={highlightTitle} {...draft.text('name')} />
      <ProductsField
        isSortable
        title={productInTheHighlight}
        products={products}
        onChange={(next) => draft.set({ products: next })}
      />
    </ContentForm>
  );
}
