import { DELETE_PURCHASE_ATTACHMENT_ACTION, type PurchaseRecord } from '@/actions/ServiceFacade';
import { useRights } from '@/components/SharedComponents';
import { ROLES } from '@/constants';
import { DocumentFiles } from '../../DocumentFiles';

/** Once a purchase is completed, only the owner can add files. */
export function CardAttachments({ order }: { order: PurchaseRecord }) {
  const isOwner = useRights()({ roles: [ROLES.OW.id] });
  return (
    <DocumentFiles
      kind="PURCHASE"
      document={order}
      canAdd={order.status !== 'X' && (order.status !== 'Z' || isOwner)}
      onDelete={DELETE_PURCHASE_ATTACHMENT_ACTION}
    />
  );
}
