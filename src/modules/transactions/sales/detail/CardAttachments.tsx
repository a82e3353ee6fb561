import { DELETE_ORDER_ATTACHMENT_ACTION, type SalesOrderRecord } from '@/actions/ServiceFacade';
import type { DocumentHost } from '@/components/SharedComponents';
import { DocumentFiles } from '../../DocumentFiles';
import { isClosed } from '../orderRules';

type Props = DocumentHost & { order: SalesOrderRecord };

/** Read-only once the order is closed. */
export function CardAttachments({ order, ...host }: Props) {
  const canChange = !isClosed(order);
  return (
    <DocumentFiles
      {...host}
      files={order.attachment}
      endpoint="ORDER_ATTACHMENT"
      owner={{ sales_id: order.id }}
      canAdd={canChange}
      onDelete={canChange ? DELETE_ORDER_ATTACHMENT_ACTION : undefined}
    />
  );
}
