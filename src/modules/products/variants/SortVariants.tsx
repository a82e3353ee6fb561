import { SORT_PRODUCT_VARIANTS_ACTION } from '@/actions/ServiceFacade';
import { Row, SortScreen, useParams, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';

export function SortVariants() {
  const { productId, variants = [], reload } = useParams('PRODUCT_NAVIGATOR', 'VARIANT_SORT_SCREEN');
  const { goBack } = useStack('PRODUCT_NAVIGATOR');
  return (
    <SortScreen
      rows={variants}
      onSave={async (sorted_ids) => {
        const { status } = await SORT_PRODUCT_VARIANTS_ACTION({ product_id: productId, sorted_ids });
        if (!status) return;
        reload?.();
        goBack();
      }}
    >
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
