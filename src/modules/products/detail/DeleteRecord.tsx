import { useState } from 'react';
import { ConfirmDialog, DeleteButton, useOnce } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = {
  title?: string;
  /** Asked before. */
  question: string;
  /** Absent while it isn't known what to delete. */
  onDelete?: () => Promise<unknown>;
};

/** Takes the record of a page away, once the user has said so twice. */
export function DeleteRecord({ title = language.delete, question, onDelete }: Props) {
  const [isAsking, setAsking] = useState(false);
  const [remove, isRemoving] = useOnce(() => onDelete?.());
  return (
    <>
      <DeleteButton title={title} disabled={!onDelete || isRemoving} onPress={() => setAsking(true)} />
      <ConfirmDialog
        kind="delete"
        isFirm
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        onConfirm={() => void remove()}
        text={question}
        textStyle={{ textAlign: 'center' }}
        btnNoText={language.modGlobal.cancel}
        btnYesText={language.modGlobal.yesDeleteIt}
      />
    </>
  );
}
