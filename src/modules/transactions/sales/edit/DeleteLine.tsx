import { useState } from 'react';
import { DeleteButton, ModalConfirmDelete, useOnce, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = { onDelete: () => Promise<{ status: boolean }>; reload?: () => void };

/** Takes the line of an editor off its document, and leaves the editor. */
export function DeleteLine({ onDelete, reload }: Props) {
  const { goBack } = useStack('TRANSACTION_NAVIGATOR');
  const [isAsking, setAsking] = useState(false);
  const [remove, isRemoving] = useOnce(async () => {
    const { status } = await onDelete();
    if (!status) return;
    reload?.();
    goBack();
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
