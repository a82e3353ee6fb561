import type { ComponentProps } from 'react';
import { ModalChecklistStore } from '@/components/SharedComponents';

/** The store checklist without its title. */
export const ModalChecklistStorePacket = (props: ComponentProps<typeof ModalChecklistStore>) => (
  <ModalChecklistStore {...props} isUntitled />
);
