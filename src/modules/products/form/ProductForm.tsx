import { ADD_PRODUCT_ACTION } from '@/actions/ServiceFacade';
import { useStorePick } from '../shared/useStorePick';
import { FormScreen, ModalChecklistStore, useStack } from '@/components/SharedComponents';
import { NewProductFields } from './NewProductFields';
import { useNewProduct } from './useNewProduct';

export function ProductForm() {
  const { navigate } = useStack('PRODUCT_NAVIGATOR');
  const { checklist, scope } = useStorePick();
  const product = useNewProduct('plain');
  const { values } = product.draft;

  const save = () =>
    product.photos.saveWith((file) =>
      ADD_PRODUCT_ACTION({
        loyaltyPoint: values.loyaltyPoint > 0,
        product: product.body,
        variant: product.variants,
        ...scope,
        ...(file.length > 0 && { file }),
      }),
    );

  return (
    <FormScreen
      footField={<ModalChecklistStore {...checklist} />}
      check={product.lacksVariants}
      question={product.question}
      onSave={values.name.trim() ? save : undefined}
    >
      <NewProductFields
        product={product}
        onSetVariants={() => navigate('MANAGE_VARIANT_SCREEN', product.setup)}
      />
    </FormScreen>
  );
}
