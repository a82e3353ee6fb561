import { useRights } from '@/components/SharedComponents';
import { ROLES } from '@/constants/people';

/** The sales-and-stock role has read-only access to products. */
export const useCanEditProducts = () => useRights()({ blocked_roles: [ROLES.SS.id] });
