import { pathOf, sendForm, toForm, UPLOAD_MEDIA_ACTION, type OrderAttachment } from '@/actions/ServiceFacade';
import { Attachments, type DocumentHost } from '@/components/SharedComponents';
import type { PickedFile } from '@/platform/files';
import type { Id } from '@/state/records';
import { useSideBySide } from './useSideBySide';

type Props = DocumentHost & {
  files?: OrderAttachment[];
  endpoint: 'ORDER_ATTACHMENT' | 'PURCHASE_ATTACHMENT';
  /** Names the document to which a new file belongs. */
  owner: Record<string, Id>;
  canAdd: boolean;
  /** Absent where files stay. */
  onDelete?: (id: Id) => Promise<{ status: boolean }>;
};

/** The files of an order or a purchase. One can be added while another is still on its way. */
export function DocumentFiles({ files, endpoint, owner, canAdd, onDelete, reload, change }: Props) {
  const [run, isSending] = useSideBySide();

  const add = (file: PickedFile) =>
    run(async () => {
      await sendForm((form) => UPLOAD_MEDIA_ACTION(form, pathOf(endpoint)), toForm({ ...owner, file }));
      // Whatever was told of the upload, the document shows what the service holds.
      await reload();
    });

  return (
    <Attachments
      files={files}
      isBusy={isSending}
      onAdd={canAdd ? add : undefined}
      onDelete={
        onDelete && (({ id }: OrderAttachment) => change(() => onDelete(id), { press: `deleteFile ${id}` }))
      }
    />
  );
}
