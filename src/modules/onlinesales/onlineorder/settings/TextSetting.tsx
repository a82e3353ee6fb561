/*
 * Edits a single text in a dialog that opens from a row showing the value or from a bare pencil.
 * The outer component knows only whether the dialog is open, and the form inside holds the typed
 * text. That form is mounted anew at each opening, so it starts from the current value and a
 * cancelled edit is forgotten.
 */
import { useState, type ReactNode } from 'react';
import { EditIcon, Input, InputPhone, Modal, SheetForm } from '@/components/SharedComponents';
import { LinkRow } from '../LinkRow';

type Props = {
  title: string;
  value?: string | null;
  isPhone?: boolean;
  isLocked: boolean;
  /**
   * Receives the text as the field reports it, with no trimming or checking done here.
   */
  onSave: (text: string) => Promise<{ status: boolean }>;
  /** Rendered below the field with the current text. */
  children?: (text: string) => ReactNode;
  /** Renders only a pencil button, for a value that is shown elsewhere. */
  isPencil?: boolean;
};

/** A text setting that is edited in a dialog. */
export function TextSetting({ title, value, isLocked, isPencil, ...form }: Props) {
  const [isOpen, setOpen] = useState(false);
  const open = () => setOpen(true);
  const close = () => setOpen(false);
  // When locked, the row stays visible without a press handler, whereas the pencil is not rendered
  // at all.
  return (
    <>
      {isPencil ? (
        !isLocked && <EditIcon onPress={open} />
      ) : (
        <LinkRow isEdit title={title} subtitle={value || '-'} onPress={isLocked ? undefined : open} />
      )}
      <Modal isVisible={isOpen} onClose={close} backdropOpacity={0.4}>
        {isOpen && <TextForm {...form} title={title} start={value ?? ''} onClose={close} />}
      </Modal>
    </>
  );
}

type FormProps = Omit<Props, 'value' | 'isLocked' | 'isPencil'> & { start: string; onClose: () => void };

function TextForm({ title, start, isPhone, onSave, children, onClose }: FormProps) {
  const [text, setText] = useState(start);
  const Field = isPhone ? InputPhone : Input;
  // An unchanged text passes no save handler to the sheet. The comparison is with the starting
  // text, so typing a letter and deleting it again counts as unchanged.
  return (
    <SheetForm title={title} onSave={text === start ? undefined : () => onSave(text)} onClose={onClose}>
      <Field title={title} value={text} onChangeText={setText} />
      {children?.(text)}
    </SheetForm>
  );
}
