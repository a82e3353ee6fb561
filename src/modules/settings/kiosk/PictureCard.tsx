import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { EditIcon, Icon, ImageFallback, ModalImagePicker, Section } from '@/components/SharedComponents';
import type { PickedPhoto } from '@/platform/media';
import { GRAY5, SPACE, WHITE1 } from '@/theme';

type Props = {
  title: string;
  uri?: string | null;
  size: Pick<ViewStyle, 'width' | 'height'>;
  resizeMode?: 'cover' | 'contain';
  onUpload: (photo: PickedPhoto) => Promise<void>;
};

/** The pencil replaces the picture; a tap on the picture opens the preview. */
export function PictureCard({ title, uri, size, resizeMode, onUpload }: Props) {
  const [isChoosing, setChoosing] = useState(false);
  const [uploading, setUploading] = useState<string>();
  const shown = uploading ?? uri;
  const choose = () => setChoosing(true);

  async function upload(photo: PickedPhoto) {
    setUploading(photo.path);
    await onUpload(photo);
    setUploading(undefined);
  }

  return (
    <Section title={title} action={<EditIcon onPress={choose} />}>
      <View style={[styles.frame, size]}>
        {shown ? (
          <ImageFallback
            uri={shown}
            resizeMode={resizeMode}
            style={[styles.picture, { height: size.height }]}
          />
        ) : (
          <Icon
            name="add-photo-alternate"
            source="mi"
            size={36}
            color={GRAY5}
            label="add"
            onPress={choose}
            container={styles.empty}
          />
        )}
      </View>
      <ModalImagePicker
        isVisible={isChoosing}
        setVisible={() => setChoosing(false)}
        onFinishedSelect={(photo) => void upload(photo)}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', marginBottom: SPACE.m },
  picture: { width: '100%', borderRadius: 10 },
  empty: { width: '100%', height: '100%', borderRadius: 10, backgroundColor: WHITE1 },
});
