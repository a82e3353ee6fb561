import { GET_PRODUCT_INGREDIENTS_ACTION } from '@/actions/ServiceFacade';
import { usePartList } from '../usePartList';

export const BY_NAME = { sort_column: 'name', sort_type: 'asc' };

/** Ingredients grouped by variant; a product without variants has one group. */
export const useIngredients = (reloadOnFocus = false) =>
  usePartList(GET_PRODUCT_INGREDIENTS_ACTION, { query: BY_NAME, reloadOnFocus });
