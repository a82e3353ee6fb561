import {
  GET_PRODUCT_INGREDIENTS_ACTION,
  UPDATE_PRODUCT_INGREDIENT_ACTION,
  type MaterialGroupRecord,
  type ProductMaterialRecord,
  type StoreScopeBody,
} from '@/actions/ServiceFacade';
import { readPart } from '@/services/factories';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';

export const ingredientValues = ({
  qty = '0',
  uom = '',
  uom_conversion = '0',
}: Partial<ProductMaterialRecord>) => ({ qty, uom, uom_conversion });

/** Makes the save of a product's ingredients. */
export const savingIngredient = (product_id: Id, targets: StoreScopeBody = {}) =>
  update(UPDATE_PRODUCT_INGREDIENT_ACTION, {
    read: (id: Id) =>
      readPart<MaterialGroupRecord[], ProductMaterialRecord>(
        GET_PRODUCT_INGREDIENTS_ACTION({ product_id, per_page: 1000 }),
        (groups) => groups.flatMap(({ materials }) => materials ?? []).find((one) => sameId(one.id, id)),
      ),
    values: ingredientValues,
    body: (values) => ({ ...values, ...targets }),
    choices: [['qty', 'uom', 'uom_conversion']],
  });
