import { ADD_PRODUCT_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { franchisorBody } from './franchisorBody';
import { NewProductFields } from './NewProductFields';
import { useNewProduct } from './useNewProduct';

export function ProductFormFranchisor() {
  const { navigate } = useStack('PRODUCT_NAVIGATOR');
  const storeId = useSelectedStore().store_id;
  const product = useNewProduct('franchisor');

  const save = () =>
    product.photos.saveWith((file) =>
      ADD_PRODUCT_ACTION({
        ...franchisorBody(product.body, product.hasVariant ? product.variants : []),
        to_allstore_id: 1,
        to_store_id: storeId,
        ...(file.length > 0 && { file }),
      }),
    );

  return (
    <FormScreen
      check={product.lacksVariants}
      question={[product.question, language.productForm.saveForOutlets].filter(Boolean).join('\n\n')}
      onSave={product.draft.values.name.trim() ? save : undefined}
    >
      <NewProductFields
        product={product}
        onSetVariants={() => navigate('MANAGE_VARIANT_FRANCHISOR_SCREEN', product.setup)}
      />
    </FormScreen>
  );
}
