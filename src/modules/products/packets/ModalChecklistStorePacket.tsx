import type { ComponentProps } from 'react';
import { ModalChecklistStore } from '@/components/SharedComponents';

/** The stores that a change of a packet reaches, where the text above says what it is about. */
export const ModalChecklistStorePacket = (props: ComponentProps<typeof ModalChecklistStore>) => (
  <ModalChecklistStore {...props} isUntitled />
);
