import { useState } from 'react';
import { language } from '@/languages';
import { DeleteButton } from '../buttons/Button';
import { ConfirmDialog } from '../dialogs/ConfirmDialog';
import { useOnce } from '../hooks/useOnce';
import { useGoBack } from '../hooks/useRoute';

type Props = {
  title?: string;
  /** Asked before. */
  question?: string;
  /** Absent while it isn't known what to delete. After a success the screen closes, unless `onDeleted` does more. */
  onDelete: (() => Promise<{ status: boolean }>) | undefined;
  onDeleted?: () => void;
  /** Tells the opener to read its list again. */
  reload?: () => void;
};

/** Delete button with a confirmation dialog. */
export function DeleteRecord({ title = language.delete, question, onDelete, onDeleted, reload }: Props) {
  const goBack = useGoBack();
  const [isAsking, setAsking] = useState(false);
  const [remove, isRemoving] = useOnce(async () => {
    const result = await onDelete?.();
    if (!result?.status) return;
    reload?.();
    if (onDeleted) onDeleted();
    else goBack();
  });
  return (
    <>
      <DeleteButton title={title} disabled={!onDelete || isRemoving} onPress={() => setAsking(true)} />
      <ConfirmDialog
        kind="delete"
        isFirm
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        delay={350}
        onConfirm={() => void remove()}
        text={question ?? language.confirm_delete}
        textStyle={{ textAlign: 'center' }}
      />
    </>
  );
}
