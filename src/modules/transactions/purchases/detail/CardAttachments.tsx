import {
  DELETE_PURCHASE_ATTACHMENT_ACTION,
  pathOf,
  toForm,
  UPLOAD_MEDIA_ACTION,
  type OrderAttachment,
  type PurchaseRecord,
} from '@/actions/ServiceFacade';
import { Attachments, useChange, useRights, type DocumentHost } from '@/components/SharedComponents';
import { ROLES } from '@/constants';
import type { PickedFile } from '@/platform/files';

type Props = DocumentHost & { order: PurchaseRecord };

/** The files of a purchase. Once it is completed, only the owner still adds some. */
export function CardAttachments({ order, reload, update }: Props) {
  const isOwner = useRights()({ roles: [ROLES.OW.id] });
  const canAdd = order.status !== 'X' && (order.status !== 'Z' || isOwner);
  const change = useChange({ reload, update });

  const upload = (file: PickedFile) =>
    change(async () => {
      const form = await toForm({ purchase_id: order.id, file });
      await UPLOAD_MEDIA_ACTION(form, pathOf('PURCHASE_ATTACHMENT'));
      // Whatever was told of the upload, the purchase shows what the service holds.
      return { status: true };
    });
  const remove = ({ id }: OrderAttachment) => change(() => DELETE_PURCHASE_ATTACHMENT_ACTION(id));

  return <Attachments files={order.attachment} onAdd={canAdd ? upload : undefined} onDelete={remove} />;
}
