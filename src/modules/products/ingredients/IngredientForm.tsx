import { useState } from 'react';
import { ADD_PRODUCT_INGREDIENT_ACTION, DELETE_PRODUCT_INGREDIENT_ACTION } from '@/actions/ServiceFacade';
import { useOpenProduct } from '../shared/useOpenProduct';
import { useStorePick } from '../shared/useStorePick';
import {
  DeleteRecord,
  FormScreen,
  ModalChecklistStore,
  Notice,
  useDraft,
  useParams,
  type FoundProduct,
  type ListOption,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { StoreKind } from '@/services/rights';
import { useSelectedStore } from '@/state/hooks';
import { isOn } from '@/utils/values';
import { IngredientHead } from './IngredientHead';
import { MaterialFields } from './MaterialFields';
import { QuantityFields } from './QuantityFields';
import { ingredientValues, savingIngredient } from './saveIngredient';
import { targetOf } from './target';

function Form({ kind }: { kind: StoreKind }) {
  const { productId, ...item } = useParams('PRODUCT_NAVIGATOR', 'INGREDIENTS_FORM_SCREEN');
  const { product, ...record } = useOpenProduct(productId);
  const { checklist, scope } = useStorePick();
  const { store_id } = useSelectedStore();
  const [variant, setVariant] = useState<ListOption>();
  const [materials, setMaterials] = useState<FoundProduct[]>([]);
  const draft = useDraft(ingredientValues(item));

  const isPlain = kind === 'plain';
  const { id } = item;
  const isFromFranchisor = kind === 'franchisee' && isOn(item.is_materials_from_franchisor);
  const variants = product.variant ?? [];

  function save() {
    const targets = isPlain ? scope : { to_allstore_id: 0, to_store_id: store_id };
    if (id !== undefined) return savingIngredient(productId, targets)(draft, id);
    return ADD_PRODUCT_INGREDIENT_ACTION({
      ...targetOf(kind, productId, variants.length > 0, variant),
      material_product_ids: materials.map((one) => one.product_id ?? one.id).join(','),
      ...draft.values,
      ...targets,
    });
  }

  return (
    <FormScreen
      record={record}
      isLocked={isFromFranchisor}
      onSave={id !== undefined || materials.length > 0 ? save : undefined}
      footField={isPlain && <ModalChecklistStore {...checklist} />}
    >
      {id === undefined ? (
        <MaterialFields
          title={isPlain ? language.product : language.modProduct.ingredientProd}
          {...{ variants, variant, setVariant, materials, setMaterials }}
        />
      ) : (
        !isPlain && <IngredientHead item={item} kind={kind} />
      )}
      <QuantityFields draft={draft} isPlain={isPlain} disabled={isFromFranchisor} />
      {isFromFranchisor && <Notice kind="warning" text={language.modProduct.prodFrancorDel} />}
      {!isPlain && !isFromFranchisor && id !== undefined && (
        <DeleteRecord
          title={language.modProduct.deleteIngred}
          onDelete={() => DELETE_PRODUCT_INGREDIENT_ACTION(id)}
        />
      )}
    </FormScreen>
  );
}

export const IngredientForm = () => <Form kind="plain" />;
export const IngredientFormFranchisor = () => <Form kind="franchisor" />;
export const IngredientFormFranchisee = () => <Form kind="franchisee" />;
