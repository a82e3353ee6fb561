import { useRights } from '@/components/SharedComponents';
import { ROLES } from '@/constants/people';

/** False for the sales-and-stock role. What every role may change, such as a product's units, doesn't ask for it. */
export const useCanEditProducts = () => useRights()({ blocked_roles: [ROLES.SS.id] });
