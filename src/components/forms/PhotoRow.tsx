import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { toForm } from '@/actions/files';
import type { StoredFile } from '@/actions/profile';
import { language } from '@/languages';
import type { PickedFile } from '@/platform/files';
import { pinStore } from '@/services/pinStore';
import { GRAY10, PRIMARY_COLOR, SPACE, TextStyles, type Picture } from '@/theme';
import { wait } from '@/utils/values';
import { Touch } from '../buttons/Touch';
import { useSingleFlight } from '../hooks/useSingleFlight';
import { ModalMediaPreview } from '../overlays/ModalMediaPreview';
import { Icon } from '../media/Icon';
import { ImageFallback } from '../media/ImageFallback';
import { useReportUpload } from '../media/uploads';
import { lazyComponent } from '../layout/lazyComponent';
import { Spinner } from '../feedback/Spinner';

const ModalImagePicker = lazyComponent(
  async () => (await import('../dialogs/ModalImagePicker')).ModalImagePicker,
);

type Props = {
  title: string;
  /** An example photo that the user can preview. */
  sample?: Picture;
  /** The uploaded photo's URL. */
  photo?: string | null;
  /** Adds a link to the full-screen preview. */
  isPreviewable?: boolean;
  /** Sends the picked file's own name and type instead of "images.jpeg". */
  keepsFileName?: boolean;
  upload: (form: FormData) => Promise<{ status: boolean; data?: unknown }>;
  onChange: (photo: StoredFile) => void;
};

/** A document photo, uploaded as soon as it is picked. */
export function PhotoRow({ title, sample, photo, isPreviewable, keepsFileName, upload, onChange }: Props) {
  /** Undefined until first opened, so that the picker loads lazily. */
  const [isPicking, setPicking] = useState<boolean>();

  const reportUpload = useReportUpload();

  async function store(picked: PickedFile) {
    const inStore = pinStore();
    // Let the picker close before the loading overlay appears.
    await wait(350);
    const file = keepsFileName
      ? { ...picked, name: picked.name || 'images.jpg' }
      : { uri: picked.uri, type: 'image/jpeg', name: 'images.jpeg' };
    const form = await toForm({ file });
    const { status, data } = await inStore(() => upload(form));
    const [stored] = (status && (data as StoredFile[] | undefined)) || [];
    if (stored) onChange(stored);
  }
  const [send, isSending] = useSingleFlight((picked: PickedFile) => reportUpload(() => store(picked)));

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={TextStyles.semiBold}>{title}</Text>
        {sample !== undefined && <PreviewLink text={language.example} src={sample} />}
        {isPreviewable && photo ? (
          <PreviewLink text={language.modGlobal.preview} src={{ uri: photo }} />
        ) : null}
      </View>
      <Touch aria-label={title} disabled={isSending} onPress={() => setPicking(true)} style={styles.photo}>
        {isSending ? (
          <Spinner size={20} />
        ) : photo ? (
          <ImageFallback uri={photo} disabled style={styles.picture} />
        ) : (
          <Icon name="camera" size={22} color={PRIMARY_COLOR} />
        )}
      </Touch>
      {isPicking !== undefined && (
        <ModalImagePicker
          isVisible={isPicking}
          setVisible={() => setPicking(false)}
          onFinishedSelect={(picked) => void send(picked)}
        />
      )}
    </View>
  );
}

/** A link that opens the full-screen preview. */
const PreviewLink = ({ text, src }: { text: string; src: Picture | { uri: string } }) => (
  <Touch onPress={() => ModalMediaPreview.show({ src })} style={styles.example}>
    <Text style={TextStyles.regularSmallBlue}>{text}</Text>
  </Touch>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.l },
  texts: { flex: 1, gap: SPACE.xs },
  example: { alignSelf: 'flex-start', minHeight: 28, justifyContent: 'center' },
  photo: {
    width: 56,
    height: 56,
    borderRadius: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: GRAY10,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  picture: { width: 56, height: 56 },
});
