import { pathOf, sendForm, toForm, UPLOAD_MEDIA_ACTION, type OrderAttachment } from '@/actions/ServiceFacade';
import { Attachments } from '@/components/SharedComponents';
import type { PickedFile } from '@/platform/files';
import type { Id } from '@/state/records';
import { useConcurrentTasks } from './useConcurrentTasks';

type Props = {
  files?: OrderAttachment[];
  endpoint: 'ORDER_ATTACHMENT' | 'PURCHASE_ATTACHMENT';
  document: { endpoint: 'OPEN_ORDER' | 'OPEN_PURCHASE'; id: Id };
  /** The form field that names the document in an upload. */
  idField: string;
  canChange: boolean;
  onDelete: (id: Id) => Promise<{ status: boolean }>;
};

/** Attachments of an order or a purchase. Uploads can run in parallel. */
export function DocumentFiles({ files, endpoint, document, idField, canChange, onDelete }: Props) {
  const [run, isSending] = useConcurrentTasks();

  const add = (file: PickedFile) =>
    run(() =>
      sendForm(
        (form) => UPLOAD_MEDIA_ACTION(form, pathOf(endpoint), document),
        toForm({ [idField]: document.id, file }),
      ),
    );

  return (
    <Attachments
      files={files}
      isBusy={isSending}
      onAdd={canChange ? add : undefined}
      onDelete={canChange ? ({ id }: OrderAttachment) => onDelete(id) : undefined}
    />
  );
}
