import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { toForm, UPLOAD_USER_DATA_SENSITIVE_ACTION, type StoredFile } from '@/actions/ServiceFacade';
import {
  Icon,
  ImageFallback,
  ModalImagePicker,
  ModalMediaPreview,
  Touch,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { PickedFile } from '@/platform/files';
import { GRAY10, PRIMARY_COLOR, SPACE, TextStyles, type Picture } from '@/theme';
import { wait } from '@/utils';

type Props = { title: string; sample: Picture; photo?: StoredFile; onChange: (photo: StoredFile) => void };

/** A photo of a paper; it goes to the service as soon as it is taken and shows once it is there. */
export function PhotoRow({ title, sample, photo, onChange }: Props) {
  const [isPicking, setPicking] = useState(false);

  async function upload(picked: PickedFile) {
    // The loading overlay comes up after the picker has gone.
    await wait(350);
    const form = await toForm({ file: { ...picked, name: picked.name || 'images.jpg' } });
    const { status, data } = await UPLOAD_USER_DATA_SENSITIVE_ACTION(form);
    if (status && data?.[0]) onChange(data[0]);
  }

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={TextStyles.semiBold}>{title}</Text>
        <Touch onPress={() => ModalMediaPreview.show({ src: sample })} hitSlop={8} style={styles.example}>
          <Text style={TextStyles.regularSmallBlue}>{language.example}</Text>
        </Touch>
      </View>
      <Touch aria-label={title} onPress={() => setPicking(true)} style={styles.photo}>
        {photo ? (
          <ImageFallback uri={photo.photo_md} disabled style={styles.picture} />
        ) : (
          <Icon name="camera" size={22} color={PRIMARY_COLOR} />
        )}
      </Touch>
      <ModalImagePicker
        isVisible={isPicking}
        setVisible={() => setPicking(false)}
        onFinishedSelect={upload}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.l },
  texts: { flex: 1, gap: SPACE.xs },
  example: { alignSelf: 'flex-start' },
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
