import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DOWNLOAD_ACTION } from '@/actions/files';
import type { OrderAttachment } from '@/actions/orders';
import { language } from '@/languages';
import type { PickedFile } from '@/platform/files';
import { shrinkPhoto, type PickedDocument, type PickedPhoto } from '@/platform/media';
import { toast } from '@/state/overlays';
import { GRAY3, PRIMARY_COLOR, RED, SPACE, TextStyles, WHITE1 } from '@/theme';
import { isOn } from '@/utils/values';
import { ModalImagePicker } from '../dialogs/ModalImagePicker';
import { ModalOptions } from '../dialogs/ModalOptions';
import { closeThen } from '../overlays/Modal';
import { ModalMediaPreview } from '../overlays/ModalMediaPreview';
import { Icon } from '../views/Icon';
import { ImageFallback } from '../views/ImageFallback';
import { Section } from '../views/Section';

type Props = {
  files?: readonly OrderAttachment[];
  /** Sends a photo or a document; absent where nothing can be added. */
  onAdd?: (file: PickedFile) => unknown;
  /** Absent where nothing can be taken away. */
  onDelete?: (file: OrderAttachment) => unknown;
};

const MOST_BYTES = 4_000_000;
const MOST_PIXELS = 1024;
const AFTER_SHEET = 500;

/** The files that are kept with a document. */
export function Attachments({ files = [], onAdd, onDelete }: Props) {
  const [isPicking, setPicking] = useState(false);
  const [chosen, setChosen] = useState<OrderAttachment>();
  const close = () => setChosen(undefined);

  async function addPhoto(photo: PickedPhoto) {
    try {
      const { name, ...smaller } = await shrinkPhoto(photo, MOST_PIXELS);
      onAdd?.({ ...smaller, name: name || `${Date.now()}.jpg` });
    } catch (error) {
      console.log('ImageResizer err', error instanceof Error ? error.message : String(error));
    }
  }

  function addDocument([document]: PickedDocument[]) {
    if (!document) return;
    const { uri, type, name, size = 0 } = document;
    if (size > MOST_BYTES) toast.error(language.modGlobal.fileToLarg, 3000);
    else onAdd?.({ uri, type, name: name || `document.${type}` });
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
            onPress={() => setPicking(true)}
          />
        )
      }
    >
      {files.length === 0 && <Text style={[TextStyles.regular14GreyDark, styles.none]}>-</Text>}
      {files.map((file) => (
        <View key={file.id} style={styles.file}>
          {isOn(file.is_image) ? (
            <ImageFallback uri={file.photo_lg} />
          ) : (
            <Icon name="file-pdf-o" source="fa" color={RED} container={styles.document} />
          )}
          <Text numberOfLines={1} style={[TextStyles.semiBold, styles.name]}>
            {file.file_name || '-'}
          </Text>
          <Icon name="more-vertical" label="menu" onPress={() => setChosen(file)} />
        </View>
      ))}
      <ModalImagePicker
        isDocument
        isVisible={isPicking}
        setVisible={() => setPicking(false)}
        onFinishedSelect={(photo) => void addPhoto(photo)}
        onFinishedSelectDocument={addDocument}
      />
      <ModalOptions
        isVisible={chosen !== undefined}
        onClose={close}
        options={chosen && optionsOf(chosen, close, onDelete)}
      />
    </Section>
  );
}

function optionsOf(file: OrderAttachment, close: () => void, onDelete: Props['onDelete']) {
  const isImage = isOn(file.is_image);
  const uri = (isImage ? file.photo_lg : file.pdf_document) ?? '';
  return [
    {
      option: language.download,
      icon: { name: 'cloud-download-outline', source: 'ii' },
      handler: () =>
        closeThen(close, () => void DOWNLOAD_ACTION(uri, file.file_name ?? '', true), AFTER_SHEET),
    },
    {
      option: language.show,
      icon: { name: 'play-circle-outline', source: 'ii' },
      handler: () =>
        closeThen(close, () => ModalMediaPreview.show({ src: { uri }, pdf: !isImage }), AFTER_SHEET),
    },
    ...(onDelete
      ? [
          {
            option: language.delete,
            icon: { name: 'trash-2', color: RED },
            textStyle: { color: RED },
            handler: () => {
              close();
              onDelete(file);
            },
          },
        ]
      : []),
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
  document: { backgroundColor: WHITE1 },
  name: { flex: 1 },
});
