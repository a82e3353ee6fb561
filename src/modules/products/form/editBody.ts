import type { ProductBody, ProductRecord } from '@/actions/ServiceFacade';
import { toProductBody, unchangedCollections, type ProductFormKind, type ProductLists } from '../shared/body';
import type { ProductFormState } from '../shared/fields';
import { sameId } from '@/utils/values';

/** Group and condition keep their stored values unless the user changed them. */
export function editBody(
  form: ProductFormKind,
  product: ProductRecord,
  record: ProductFormState,
  values: ProductFormState,
  lists: ProductLists,
) {
  const { condition, group } = values;
  const stored = sameId(condition, product.condition_id) ? product.condition_name : '';
  const body: ProductBody = {
    ...toProductBody(form, values, lists),
    condition_name: lists.conditions.find(({ id }) => sameId(id, condition))?.name ?? stored ?? '',
  };
  if (String(values.collections) === String(record.collections)) {
    delete body.collection_names;
    Object.assign(body, unchangedCollections(product));
  }
  if (product.product_group_id && group === record.group) {
    body.product_group_id = product.product_group_id;
    // The group's name is unknown, and sending an empty one would remove the group.
    if (!group) delete body.product_group_name;
  }
  return body;
}
