import { useState, type ReactNode } from 'react';
import { language } from '@/languages';
import { DeleteButton } from '../buttons/Button';
import { ModalConfirmDelete } from '../dialogs/ConfirmDialog';
import { useSingleFlight } from '../hooks/useSingleFlight';
import { useGoBack } from '../hooks/useRoute';

type Props = {
  title?: string;
  /** The confirmation text. */
  question?: string;
  /** Undefined disables the button. */
  onDelete: (() => Promise<{ status: boolean; isGone?: boolean }>) | undefined;
  /** Defaults to closing the screen, unless the button is an icon in a row of it. */
  onDeleted?: () => void;
  /** A tap outside doesn't close the dialog. */
  ignoresBackdrop?: boolean;
  /** Replaces the button with an icon in a row. */
  renderButton?: (button: { disabled: boolean; onPress: () => void }) => ReactNode;
};

/** Delete button with a confirmation dialog. */
export function DeleteRecord(props: Props) {
  const { title, question, onDelete, onDeleted, renderButton } = props;
  const goBack = useGoBack();
  const [isAsking, setAsking] = useState(false);
  const [remove, isRemoving] = useSingleFlight(async () => {
    const result = await onDelete?.();
    if (!result?.status && !result?.isGone) return;
    if (onDeleted) onDeleted();
    else if (!renderButton) goBack();
  });
  const button = { disabled: !onDelete || isRemoving, onPress: () => setAsking(true) };
  return (
    <>
      {renderButton ? renderButton(button) : <DeleteButton title={title ?? language.delete} {...button} />}
      <ModalConfirmDelete
        ignoresBackdrop={props.ignoresBackdrop}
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
