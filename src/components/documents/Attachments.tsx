import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DOWNLOAD_ACTION } from '@/actions/files';
import { language } from '@/languages';
import type { PickedFile } from '@/platform/files';
import { shrinkPhoto, type PickedDocument, type PickedPhoto } from '@/platform/media';
import { pinStore } from '@/services/pinStore';
import { toast } from '@/state/overlays';
import type { Flag, Id } from '@/state/records';
import { GRAY3, PRIMARY_COLOR, RED, SPACE, TextStyles, WHITE1 } from '@/theme';
import { isOn, messageOf } from '@/utils/values';
import { ModalImagePicker } from '../dialogs/ModalImagePicker';
import { ModalOptions, type SheetOption } from '../dialogs/ModalOptions';
import { closeThen } from '../overlays/afterDialog';
import { ModalMediaPreview } from '../overlays/ModalMediaPreview';
import { Icon } from '../media/Icon';
import { ImageFallback } from '../media/ImageFallback';
import { Section } from '../layout/Section';
import { Spinner } from '../feedback/Spinner';

/** An image or a PDF. One that is not attached to a document yet has no `id`, only `file`. */
type AttachedFile = {
  id?: Id;
  file?: string;
  is_image?: Flag;
  photo_lg?: string | null;
  pdf_document?: string | null;
  name?: string | null;
  file_name?: string | null;
};

type Props<Attached> = {
  files?: readonly Attached[];
  /** Uploads a file, optionally replacing another. Omit to hide the add button. */
  onAdd?: (file: PickedFile, insteadOf?: Attached) => unknown;
  /** Omit to hide the delete option. */
  onDelete?: (file: Attached) => unknown;
  /** Replaces a file's default options: download and show. */
  optionsOf?: (file: Attached, sheet: { close: () => void; replace: () => void }) => SheetOption[];
  /** Shows a spinner for a running upload. */
  isBusy?: boolean;
  /** The maximum height that a photo is shrunk to, in pixels. */
  maxPhotoHeight?: number;
};

const MAX_BYTES = 4_000_000;
const MAX_PIXELS = 1024;

/** The attachments section of a document. */
export function Attachments<Attached extends AttachedFile>(props: Props<Attached>) {
  const { files = [], onAdd, onDelete, isBusy } = props;
  const [isPicking, setPicking] = useState(false);
  const [replaced, setReplaced] = useState<Attached>();
  const [chosen, setChosen] = useState<Attached>();
  const close = () => setChosen(undefined);

  function pick(insteadOf?: Attached) {
    setReplaced(insteadOf);
    setPicking(true);
  }

  const replace = () => closeThen(close, () => pick(chosen), 500);
  const remove = {
    option: language.delete,
    icon: { name: 'trash-2', color: RED },
    textStyle: { color: RED },
    handler: () => {
      close();
      if (chosen) onDelete?.(chosen);
    },
  };
  const options = chosen && [
    ...(props.optionsOf?.(chosen, { close, replace }) ?? usualOptions(chosen, close)),
    ...(onDelete ? [remove] : []),
  ];

  async function addPhoto(photo: PickedPhoto) {
    const inStore = pinStore();
    try {
      const { name, ...smaller } = await shrinkPhoto(photo, MAX_PIXELS, props.maxPhotoHeight);
      inStore(() => onAdd?.({ ...smaller, name: name || `${Date.now()}.jpg` }, replaced));
    } catch (error) {
      console.log('ImageResizer err', messageOf(error));
      toast.error(language.somethingWentWrong);
    }
  }

  function addDocument([document]: PickedDocument[]) {
    if (!document) return;
    const { uri, type, name, size = 0 } = document;
    if (size > MAX_BYTES) toast.error(`${language.modGlobal.fileToLarg} 4 MB`, 3000);
    else onAdd?.({ uri, type, name: name || `document.${type}` }, replaced);
  }

  return (
    <Section
      title={language.attachment}
      action={
        onAdd && (
          <Icon
            name="plus"
            size={20}
            color={PRIMARY_COLOR}
            label="salesOrder.addFile"
            onPress={() => pick()}
          />
        )
      }
    >
      {files.length === 0 && !isBusy && <Text style={[TextStyles.regular14GreyDark, styles.none]}>-</Text>}
      {files.map((file) => (
        <View key={file.id ?? file.file} style={styles.file}>
          {isOn(file.is_image) ? (
            <ImageFallback uri={file.photo_lg} />
          ) : (
            <Icon name="file-pdf-o" source="fa" color={RED} container={styles.document} />
          )}
          <Text numberOfLines={1} style={[TextStyles.semiBold, styles.name]}>
            {file.name || file.file_name || '-'}
          </Text>
          <Icon name="more-vertical" label="menu" onPress={() => setChosen(file)} />
        </View>
      ))}
      {isBusy && (
        <View role="progressbar" style={styles.busy}>
          <Spinner size={20} color={PRIMARY_COLOR} />
        </View>
      )}
      <ModalImagePicker
        isDocument
        isVisible={isPicking}
        setVisible={() => setPicking(false)}
        onFinishedSelect={(photo) => void addPhoto(photo)}
        onFinishedSelectDocument={addDocument}
      />
      <ModalOptions isVisible={chosen !== undefined} onClose={close} options={options} />
    </Section>
  );
}

function usualOptions(file: AttachedFile, close: () => void): SheetOption[] {
  const isImage = isOn(file.is_image);
  const uri = (isImage ? file.photo_lg : file.pdf_document) ?? '';
  return [
    {
      option: language.download,
      icon: { name: 'cloud-download-outline', source: 'ii' },
      handler: () => closeThen(close, () => void DOWNLOAD_ACTION(uri, file.file_name ?? '', true), 500),
    },
    {
      option: language.show,
      icon: { name: 'play-circle-outline', source: 'ii' },
      handler: () => closeThen(close, () => ModalMediaPreview.show({ src: { uri }, pdf: !isImage }), 500),
    },
  ];
}

const styles = StyleSheet.create({
  none: { paddingBottom: SPACE.m },
  file: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  busy: { minHeight: 56, alignItems: 'center', justifyContent: 'center' },
  document: { backgroundColor: WHITE1 },
  name: { flex: 1 },
});
