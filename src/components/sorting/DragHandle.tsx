import { GRAY5 } from '@/theme';
import { Icon } from '../media/Icon';

/** The icon that marks a row as draggable. */
export const DragHandle = () => (
  <Icon name="reorder-two" source="ii" size={20} color={GRAY5} container={{ width: 24 }} />
);
