import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { language } from '@/languages';
import { DeleteButton } from '../buttons/Button';
import { ModalConfirmDelete } from '../dialogs/ConfirmDialog';
import { useOnce } from '../hooks/useOnce';

type Props = { onDelete: () => Promise<{ status: boolean }>; reload?: () => void };

/** Takes the line of an editor off its document, and leaves the editor. */
export function DeleteLine({ onDelete, reload }: Props) {
  const navigation = useNavigation();
  const [isAsking, setAsking] = useState(false);
  const [remove, isRemoving] = useOnce(async () => {
    const { status } = await onDelete();
    if (!status) return;
    reload?.();
    navigation.goBack();
  });
  return (
    <>
      <DeleteButton title={language.deleteProduct} disabled={isRemoving} onPress={() => setAsking(true)} />
      <ModalConfirmDelete
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        onConfirm={() => void remove()}
        text={language.confirm_delete}
      />
    </>
  );
}
