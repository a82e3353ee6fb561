import { GET_PRODUCT_SPECIFICATION_ACTION, GET_SPECIFICATIONS_ACTION } from '@/actions/ServiceFacade';
import { readAll } from '@/services/factories';
import type { Id } from '@/state/records';

export const readMasters = () => GET_SPECIFICATIONS_ACTION({ per_page: 1000 });

/** Without those that the product has a value for, which a new one would overwrite. */
export async function readFreeMasters(product_id: Id) {
  const [masters, values] = await Promise.all([
    readAll(readMasters()),
    readAll(GET_PRODUCT_SPECIFICATION_ACTION({ product_id })),
  ]);
  const taken = values.data.filter(({ detail }) => detail?.value).map(({ name }) => name);
  return {
    status: masters.status && values.status,
    data: masters.data.filter(({ name }) => !taken.includes(name)),
  };
}
