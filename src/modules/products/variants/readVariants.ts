import { GET_PRODUCT_VARIANTS_ACTION, type ListQuery } from '@/actions/ServiceFacade';
import type { Id } from '@/state/records';

export const ALL_VARIANTS: ListQuery = { per_page: 1000, sort_column: 'view_order', sort_type: 'asc' };

export const readVariants = (product_id: Id) => GET_PRODUCT_VARIANTS_ACTION({ product_id, ...ALL_VARIANTS });
