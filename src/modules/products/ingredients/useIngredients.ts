import { GET_PRODUCT_INGREDIENTS_ACTION } from '@/actions/ServiceFacade';
import { usePartList } from '../usePartList';

export const BY_NAME = { sort_column: 'name', sort_type: 'asc' };

/** The ingredients of the open product, in a group for itself or for each of its variants. */
export const useIngredients = (reloadOnFocus = false) =>
  usePartList(GET_PRODUCT_INGREDIENTS_ACTION, { query: BY_NAME, followsProduct: true, reloadOnFocus });
