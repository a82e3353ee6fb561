import { useState } from 'react';
import { Image } from 'expo-image';
import { StyleSheet, Text } from 'react-native';
import { Icon, ModalImagePicker, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { PickedFile } from '@/platform/files';
import { shrinkPhoto } from '@/platform/media';
import { toast } from '@/state/overlays';
import { GRAY10, PRIMARY_COLOR, SPACE, TextStyles, WHITE2 } from '@/theme';

type Props = { photo?: PickedFile; result: (photo: PickedFile) => void };

export function Attachment({ photo, result }: Props) {
  const [isPicking, setPicking] = useState(false);
  const title = language.modMarketplace.uploadPayProof;
  return (
    <>
      <Text style={TextStyles.smallSemiBold}>{title}</Text>
      <Touch aria-label={title} onPress={() => setPicking(true)} style={styles.box}>
        {photo ? (
          <Image source={{ uri: photo.uri }} contentFit="contain" style={StyleSheet.absoluteFill} />
        ) : (
          <Icon name="image-plus" source="mci" size={40} color={PRIMARY_COLOR} />
        )}
      </Touch>
      <ModalImagePicker
        isVisible={isPicking}
        setVisible={() => setPicking(false)}
        onFinishedSelect={(picked) =>
          void shrinkPhoto(picked, 1024, 800).then(result, () => toast.error(language.somethingWentWrong))
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 168,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: -SPACE.s,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 10,
    borderColor: GRAY10,
    backgroundColor: WHITE2,
    overflow: 'hidden',
  },
});
