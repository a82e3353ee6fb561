import { use } from 'react';
import type { ComponentNode, ProductComboRecord } from '@/actions/ServiceFacade';
import { createPortalContext } from '@/components/SharedComponents';

type OpenPacket = {
  packet: ProductComboRecord;
  tree: ComponentNode[];
  reload: () => Promise<void>;
  replace: (packet: ProductComboRecord) => void;
};

export const PacketContext = createPortalContext<OpenPacket | undefined>(undefined);

export function usePacket() {
  const open = use(PacketContext);
  if (!open) throw new Error('No packet is open here.');
  return open;
}
