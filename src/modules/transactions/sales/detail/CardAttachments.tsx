import { DELETE_ORDER_ATTACHMENT_ACTION, type SalesOrderRecord } from '@/actions/ServiceFacade';
import { DocumentFiles } from '../../DocumentFiles';
import { isClosed } from '../orderRules';

/** Read-only once the order is closed. */
export const CardAttachments = ({ order }: { order: SalesOrderRecord }) => (
  <DocumentFiles
    kind="ORDER"
    document={order}
    canChange={!isClosed(order)}
    onDelete={DELETE_ORDER_ATTACHMENT_ACTION}
  />
);
