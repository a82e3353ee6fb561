import { DELETE_ORDER_ATTACHMENT_ACTION, type SalesOrderRecord } from '@/actions/ServiceFacade';
import { DocumentFiles } from '../../DocumentFiles';
import { isClosed } from '../orderRules';

/** Read-only once the order is closed. */
export function CardAttachments({ order }: { order: SalesOrderRecord }) {
  const canChange = !isClosed(order);
  return (
    <DocumentFiles
      files={order.attachment}
      endpoint="ORDER_ATTACHMENT"
      owner={{ sales_id: order.id }}
      canAdd={canChange}
      onDelete={canChange ? DELETE_ORDER_ATTACHMENT_ACTION : undefined}
    />
  );
}
