import { DELETE_PURCHASE_ATTACHMENT_ACTION, type PurchaseRecord } from '@/actions/ServiceFacade';
import { useRights, type DocumentHost } from '@/components/SharedComponents';
import { ROLES } from '@/constants';
import { DocumentFiles } from '../../DocumentFiles';

type Props = DocumentHost & { order: PurchaseRecord };

/** Once a purchase is completed, only the owner can add files. */
export function CardAttachments({ order, ...host }: Props) {
  const isOwner = useRights()({ roles: [ROLES.OW.id] });
  return (
    <DocumentFiles
      {...host}
      files={order.attachment}
      endpoint="PURCHASE_ATTACHMENT"
      owner={{ purchase_id: order.id }}
      canAdd={order.status !== 'X' && (order.status !== 'Z' || isOwner)}
      onDelete={DELETE_PURCHASE_ATTACHMENT_ACTION}
    />
  );
}
