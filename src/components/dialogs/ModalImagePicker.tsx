import { language } from '@/languages';
import {
  clearOldPhotos,
  pickDocuments,
  pickerDelays,
  pickPhoto,
  takePhoto,
  type PickedDocument,
  type PickedPhoto,
} from '@/platform/media';
import { closeThen } from '../overlays/afterDialog';
import { ChoiceCard } from './ChoiceCard';

type Props = {
  isVisible: boolean;
  /** Closes the dialog. */
  setVisible: () => void;
  onFinishedSelect?: (photo: PickedPhoto) => void;
  onFinishedSelectDocument?: (documents: PickedDocument[]) => void;
  /** The library option opens the document picker, so PDFs can be picked too. */
  isDocument?: boolean;
};

/** Passes on the picker's result; a cancelled or failed pick is only logged. */
async function runPicker<Picked>(pick: () => Promise<Picked | undefined>, to?: (picked: Picked) => void) {
  try {
    const picked = await pick();
    if (picked) to?.(picked);
    else console.log('[PICKER]: ', 'nothing picked');
  } catch (error) {
    console.log('[PICKER]: ', error instanceof Error ? error.message : String(error));
  }
}

/** Lets the user take a photo or pick one from the library. */
export function ModalImagePicker({ isVisible, setVisible: close, isDocument = false, ...props }: Props) {
  function photograph() {
    clearOldPhotos();
    closeThen(close, () => void runPicker(takePhoto, props.onFinishedSelect), pickerDelays.camera);
  }

  function choose() {
    clearOldPhotos();
    closeThen(close, () => void runPicker(pickPhoto, props.onFinishedSelect), pickerDelays.gallery);
  }

  const chooseDocument = () =>
    closeThen(
      close,
      () => void runPicker(pickDocuments, props.onFinishedSelectDocument),
      pickerDelays.documents,
    );

  return (
    <ChoiceCard
      isVisible={isVisible}
      onClose={close}
      choices={[
        { title: language.take_photo, icon: { name: 'photo-camera', source: 'mi' }, onPress: photograph },
        {
          title: language.select_library,
          icon: { name: 'library-add', source: 'mi' },
          onPress: isDocument ? chooseDocument : choose,
        },
      ]}
    />
  );
}
