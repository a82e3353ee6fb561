import { useRights } from '@/components/SharedComponents';
import { ROLES } from '@/constants/people';

/** The role for sales and stock only reads products. */
export const useMayChange = () => useRights()({ blocked_roles: [ROLES.SS.id] });
