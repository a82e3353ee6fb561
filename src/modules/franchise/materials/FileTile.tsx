import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IcImageAdd } from '@/assets/icons';
import { Icon, ModalImagePicker, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { PickedFile } from '@/platform/files';
import { pickDocuments } from '@/platform/media';
import { NavigationService } from '@/services/NavigationService';
import { toast } from '@/state/overlays';
import { GRAY10, GRAY5, RED, SPACE, TextStyles } from '@/theme';
import { MediaOptions } from './MediaOptions';

const MAX_BYTES = 2_000_000;
const BRIEFLY = 3000;

type Props = {
  label: string;
  isPdf: boolean;
  /** Empty until a file is picked. */
  uri: string;
  onPick: (file: PickedFile) => void;
  onClear: () => void;
};

export function FileTile({ label, isPdf, uri, onPick, onClear }: Props) {
  const [isPicking, setPicking] = useState(false);
  const [isChoosing, setChoosing] = useState(false);

  async function pickPdf() {
    try {
      const document = (await pickDocuments(['application/pdf']))?.[0];
      if (!document) return;
      const { size = 0, type, name } = document;
      if (size > MAX_BYTES) toast.error(`${language.modGlobal.fileToLarg} 2 MB`, BRIEFLY);
      else onPick({ uri: document.uri, type, name: name || 'document.pdf' });
    } catch (error) {
      console.log('[PICKER]: ', error instanceof Error ? error.message : String(error));
    }
  }

  const pick = () => (isPdf ? void pickPdf() : setPicking(true));
  const show = () =>
    NavigationService.navigate('FRANCHISE_MATERIAL_TRAINING_NAVIGATOR', {
      screen: 'PREVIEW_MEDIA_MATERIAL_TRAINING_SCREEN',
      params: { item: { source: { uri }, ...(isPdf && { isPdf }) } },
    });

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={TextStyles.semiBold}>{label}</Text>
        <Text style={TextStyles.regularSmallGreyDark}>{language.max2mb}</Text>
      </View>
      <Touch
        label={isPdf ? 'filePdf' : 'image'}
        onPress={uri ? () => setChoosing(true) : pick}
        style={styles.tile}
      >
        {isPdf ? (
          <Icon name="file-pdf-o" source="fa" size={40} color={uri ? RED : GRAY5} />
        ) : uri ? (
          <Image source={uri} style={styles.picture} />
        ) : (
          <Image source={IcImageAdd} contentFit="contain" style={styles.sign} />
        )}
      </Touch>
      <ModalImagePicker
        isVisible={isPicking}
        setVisible={() => setPicking(false)}
        onFinishedSelect={({ path }) => onPick({ uri: path, type: 'image/jpeg', name: 'images.jpeg' })}
      />
      <MediaOptions
        isVisible={isChoosing}
        onClose={() => setChoosing(false)}
        onEdit={pick}
        onShow={show}
        onDelete={onClear}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    padding: SPACE.m,
    borderWidth: 1,
    borderColor: GRAY10,
    borderRadius: 10,
  },
  texts: { flex: 1, gap: SPACE.xs },
  tile: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: GRAY10,
    borderRadius: 8,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  sign: { width: 40, height: 40 },
});
