import { DELETE_ORDER_ATTACHMENT_ACTION, type SalesOrderRecord } from '@/actions/ServiceFacade';
import { DocumentFiles } from '../../DocumentFiles';
import { isClosed } from '../orderRules';

/** Read-only once the order is closed. */
export const CardAttachments = ({ order }: { order: SalesOrderRecord }) => (
  <DocumentFiles
    files={order.attachment}
    endpoint="ORDER_ATTACHMENT"
    document={{ endpoint: 'OPEN_ORDER', id: order.id }}
    idField="sales_id"
    canChange={!isClosed(order)}
    onDelete={DELETE_ORDER_ATTACHMENT_ACTION}
  />
);
