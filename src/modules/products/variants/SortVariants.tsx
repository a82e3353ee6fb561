import { SORT_PRODUCT_VARIANTS_ACTION, type ProductVariantRecord } from '@/actions/ServiceFacade';
import { Row, SortScreen, sorting, useParams, useStack, type Order } from '@/components/SharedComponents';
import { language } from '@/languages';
import { readPart } from '@/services/factories';
import { readVariants } from './readVariants';

export function SortVariants() {
  const { productId, variants = [] } = useParams('PRODUCT_NAVIGATOR', 'VARIANT_SORT_SCREEN');
  const { goBack } = useStack('PRODUCT_NAVIGATOR');
  const saveOrder = sorting(
    SORT_PRODUCT_VARIANTS_ACTION,
    () => readPart(readVariants(productId), (rows: ProductVariantRecord[]) => rows.map(({ id }) => ({ id }))),
    (sorted_ids) => ({ product_id: productId, sorted_ids }),
  );
  async function save(order: Order) {
    const saved = await saveOrder(order);
    if (saved.status) goBack();
    return saved;
  }
  return (
    <SortScreen rows={variants} onSave={save}>
      {(variant, handle) => (
        <Row
          left={handle}
          image={variant.photo_md ?? null}
          title={variant.name || '-'}
          subtitle={`${language.storePrice}: ${variant.fsell_price_pos ?? '-'}\n${language.onlinePrice}: ${variant.fsell_price ?? '-'}`}
        />
      )}
    </SortScreen>
  );
}
