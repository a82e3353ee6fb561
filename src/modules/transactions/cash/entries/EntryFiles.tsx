import type { ComponentProps } from 'react';
import { maySave, saveFile, type InexAttachment } from '@/actions/ServiceFacade';
import { Attachments, closeThen, ModalMediaPreview } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = Pick<
  ComponentProps<typeof Attachments<InexAttachment>>,
  'files' | 'isBusy' | 'onAdd' | 'onDelete'
> & {
  /** Images of a saved entry can also be downloaded. */
  isStored?: boolean;
};

const MAX_HEIGHT = 800;

async function save({ pdf_document, photo_lg, file_name }: InexAttachment) {
  const address = pdf_document || photo_lg;
  if (address && (await maySave({}))) await saveFile(address, file_name ?? '', { absolute: true });
}

export const EntryFiles = ({ isStored, ...files }: Props) => (
  <Attachments
    {...files}
    maxPhotoHeight={MAX_HEIGHT}
    optionsOf={(file, { close, replace }) => [
      { option: language.change, icon: { name: 'edit-2' }, handler: replace },
      {
        option: language.modGlobal.view,
        icon: { name: 'play-circle-outline', source: 'ii' },
        handler: () => closeThen(close, () => show(file, isStored), 500),
      },
    ]}
  />
);

/** A PDF is downloaded and opens on the device; an image opens in the preview. */
function show(file: InexAttachment, isStored?: boolean) {
  if (file.pdf_document) void save(file);
  else
    ModalMediaPreview.show({
      src: { uri: file.photo_lg },
      onDownload: isStored ? () => void save(file) : undefined,
    });
}
