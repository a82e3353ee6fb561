import { DELETE_ORDER_ATTACHMENT_ACTION, type SalesOrderRecord } from '@/actions/ServiceFacade';
import { DocumentFiles } from '../../DocumentFiles';
import { isClosed } from '../orderRules';

/** Read-only once the order is closed. */
export function CardAttachments({ order }: { order: SalesOrderRecord }) {
  const canChange = !isClosed(order);
  return (
    <DocumentFiles
      kind="ORDER"
      document={order}
      canAdd={canChange}
      onDelete={canChange ? DELETE_ORDER_ATTACHMENT_ACTION : undefined}
    />
  );
}
