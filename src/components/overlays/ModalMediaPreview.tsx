import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { language } from '@/languages';
import { createOverlay } from '@/state/overlays';
import { GRAY10, IMG_PLACEHOLDER, TextStyles, WHITE, type Picture } from '@/theme';
import { Button } from '../buttons/Button';
import { useCurrentRoute } from '../hooks/useCurrentRoute';
import { Icon } from '../media/Icon';
import { closeThen } from './afterDialog';
import { Modal } from './Modal';
import { PdfDocument } from './PdfDocument';

type Media = {
  /** A bundled image, or the URL of an image or a PDF. */
  src?: Picture | { uri?: string | null };
  pdf?: boolean;
  /** Shows a download button. */
  onDownload?: () => void;
};

const preview = createOverlay<Media | null>(null);

const uriOf = ({ src }: Media) => (typeof src === 'object' ? (src.uri ?? undefined) : undefined);

function PreviewLayer() {
  const media = preview.useContent();
  const { top, bottom } = useSafeAreaInsets();
  const route = useCurrentRoute('key');
  useEffect(() => preview.hide, [route]);
  return (
    <Modal
      place="full"
      isVisible={media !== null}
      onClose={preview.hide}
      backdropOpacity={0.92}
      style={styles.page}
      testID="ModalMediaPreview"
    >
      {media?.pdf ? (
        <View style={[styles.fill, styles.document]}>
          <PdfDocument key={uriOf(media)} uri={uriOf(media)} />
        </View>
      ) : (
        <Photo media={media ?? {}} />
      )}
      {media?.onDownload && (
        <Button
          title={language.download}
          iconBefore={{ name: 'download', color: WHITE }}
          textStyle={TextStyles.bold1White}
          onPress={() => closeThen(preview.hide, media.onDownload!)}
          containerStyle={[styles.download, { marginBottom: bottom + 16 }]}
        />
      )}
      <View style={[styles.close, { top: top + 8 }]}>
        <Icon name="x" color={GRAY10} label="done" onPress={preview.hide} container={styles.disc} />
      </View>
    </Modal>
  );
}

function Photo({ media }: { media: Media }) {
  const [failed, setFailed] = useState<Media>();
  const source = typeof media.src === 'number' ? media.src : uriOf(media);
  return (
    <Pressable aria-hidden tabIndex={-1} onPress={preview.hide} style={styles.fill}>
      <Image
        source={source && failed !== media ? source : IMG_PLACEHOLDER}
        contentFit="contain"
        transition={200}
        onError={() => setFailed(media)}
        style={styles.fill}
      />
    </Pressable>
  );
}

/** The global full-screen preview of an image or a PDF. */
export const ModalMediaPreview = Object.assign(PreviewLayer, {
  show: (media: Media) => {
    if (media.src) preview.show(media);
  },
  hide: preview.hide,
});

const styles = StyleSheet.create({
  page: { backgroundColor: 'transparent' },
  fill: { flex: 1 },
  document: { marginTop: 56 },
  close: { position: 'absolute', right: 12 },
  download: { alignSelf: 'center', width: 200, height: 44 },
  disc: { borderRadius: 20, backgroundColor: '#00000066' },
});
