import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { language } from '@/languages';
import { wait } from '@/utils/values';
import { DeleteButton } from '../buttons/Button';
import { ModalConfirmDelete } from '../dialogs/ConfirmDialog';
import { useOnce } from '../hooks/useOnce';

type Props = {
  title?: string;
  /** Asked before. */
  question?: string;
  /** After a success the screen closes. */
  onDelete: () => Promise<{ status: boolean }>;
  /** Tells the opener to read its list again. */
  reload?: () => void;
};

const AFTER_DIALOG = 350;

/** Takes the record of a page away, once the user has said so twice. */
export function DeleteRecord({ title = language.delete, question, onDelete, reload }: Props) {
  const navigation = useNavigation();
  const [isAsking, setAsking] = useState(false);
  const [remove, isRemoving] = useOnce(async () => {
    await wait(AFTER_DIALOG);
    const { status } = await onDelete();
    if (!status) return;
    reload?.();
    navigation.goBack();
  });
  return (
    <>
      <DeleteButton title={title} disabled={isRemoving} onPress={() => setAsking(true)} />
      <ModalConfirmDelete
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        onConfirm={() => void remove()}
        text={question ?? language.confirm_delete}
        textStyle={{ textAlign: 'center' }}
      />
    </>
  );
}
