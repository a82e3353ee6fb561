import { StyleSheet, View } from 'react-native';
import { UPDATE_RECEIPT_ACTION } from '@/actions/ServiceFacade';
import {
  DeleteButton,
  DeleteRecord,
  ImageFallback,
  SideButton,
  useSingleFlight,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { PickedFile } from '@/platform/files';
import { pickPhoto, shrinkPhoto } from '@/platform/media';
import { toast } from '@/state/overlays';
import { GRAY5, SPACE } from '@/theme';

type Props = { storedUri?: string; picked?: PickedFile; onPick: (file: PickedFile | undefined) => void };

const MAX_WIDTH = 1024;

export function SignaturePicture({ storedUri, picked, onPick }: Props) {
  const uri = picked?.uri ?? storedUri;
  const texts = language.modSalesReceipt;
  const [choose] = useSingleFlight(async () => {
    try {
      const photo = await pickPhoto();
      if (photo) onPick(await shrinkPhoto(photo, MAX_WIDTH));
    } catch (error) {
      toast.error(error instanceof Error ? error.message : String(error));
    }
  });
  const chooser = (
    <SideButton
      title={texts.chooseFile}
      iconBefore={{ name: 'file', size: 16 }}
      onPress={() => void choose()}
    />
  );
  return (
    <>
      <View style={styles.frame}>
        {uri ? <ImageFallback uri={uri} resizeMode="contain" style={styles.picture} /> : chooser}
      </View>
      {uri && chooser}
      {picked && <DeleteButton title={language.modGlobal.delete} onPress={() => onPick(undefined)} />}
      {!picked && storedUri && (
        <DeleteRecord
          title={language.modGlobal.delete}
          question={texts.deleteSignatureConfirm}
          onDelete={() => UPDATE_RECEIPT_ACTION({ signature_image: null })}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  frame: {
    height: 220,
    justifyContent: 'center',
    padding: SPACE.l,
    borderRadius: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: GRAY5,
  },
  picture: { width: '100%', height: 186 },
});
