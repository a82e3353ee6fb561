import {
  DELETE_MASTER_MOBILE_STORE_ACTION,
  GET_DETAIL_HIGHLIGHT_MOBILE_STORE_ACTION,
  STORE_HIGHLIGHT_MOBILE_STORE_ACTION,
  UPDATE_HIGHLIGHT_MOBILE_STORE_ACTION,
  type MobileHighlightDetail,
} from '@/actions/ServiceFacade';
import { Input, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { ContentForm } from '../kit/ContentForm';
import { MIN_PRODUCTS, ProductsField } from '../kit/ProductsField';
import type { OpeningProps } from '../kit/useRecordDialog';

const valuesOf = (highlight?: MobileHighlightDetail) => ({
  name: highlight?.name ?? '',
  products: highlight?.products ?? [],
});

const bodyOf = ({ name, products }: ReturnType<typeof valuesOf>) => ({
  name,
  products: products.map(({ product_id, variant_id }) => ({ product_id, variant_id })),
});

const saveHighlight = update(UPDATE_HIGHLIGHT_MOBILE_STORE_ACTION, {
  read: (id: Id) => GET_DETAIL_HIGHLIGHT_MOBILE_STORE_ACTION(id),
  values: valuesOf,
  body: bodyOf,
});

export function ModalFormHighlight({ record, ...dialog }: OpeningProps<MobileHighlightDetail>) {
  const { highlightTitle, productHighlight, productInTheHighlight } = language.modMobileStore;
  const draft = useDraft(valuesOf(record));
  const { name, products } = draft.values;
  const save = () =>
    record ? saveHighlight(draft, record.id) : STORE_HIGHLIGHT_MOBILE_STORE_ACTION(bodyOf(draft.values));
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
