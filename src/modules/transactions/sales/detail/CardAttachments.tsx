import { DELETE_ORDER_ATTACHMENT_ACTION, type SalesOrderRecord } from '@/actions/ServiceFacade';
import type { DocumentHost } from '@/components/SharedComponents';
import { DocumentFiles } from '../../DocumentFiles';
import { isClosed } from '../orderRules';

type Props = DocumentHost & { order: SalesOrderRecord };

/** The files of an order; those of a closed one can only be looked at. */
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
