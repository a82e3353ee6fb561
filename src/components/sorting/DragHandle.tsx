import { GRAY5 } from '@/theme';
import { Icon } from '../views/Icon';

/** Says that a row can be lifted. */
export const DragHandle = () => (
  <Icon name="reorder-two" source="ii" size={20} color={GRAY5} container={{ width: 24 }} />
);
