import {
  DELETE_ORDER_ATTACHMENT_ACTION,
  pathOf,
  toForm,
  UPLOAD_MEDIA_ACTION,
  type OrderAttachment,
  type SalesOrderRecord,
} from '@/actions/ServiceFacade';
import { Attachments, useChange, type DocumentHost } from '@/components/SharedComponents';
import type { PickedFile } from '@/platform/files';
import { isClosed } from '../orderRules';

type Props = DocumentHost & { order: SalesOrderRecord };

/** The files of an order; those of a closed one can only be looked at. */
export function CardAttachments({ order, reload, update }: Props) {
  const change = useChange({ reload, update });

  const upload = (file: PickedFile) =>
    change(async () => {
      await UPLOAD_MEDIA_ACTION(await toForm({ sales_id: order.id, file }), pathOf('ORDER_ATTACHMENT'));
      // Whatever was told of the upload, the order shows what the service holds.
      return { status: true };
    });
  const remove = ({ id }: OrderAttachment) => change(() => DELETE_ORDER_ATTACHMENT_ACTION(id));

  const canChange = !isClosed(order);
  return (
    <Attachments
      files={order.attachment}
      onAdd={canChange ? upload : undefined}
      onDelete={canChange ? remove : undefined}
    />
  );
}
