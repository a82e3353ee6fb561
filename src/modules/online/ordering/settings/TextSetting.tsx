import { useState, type ReactNode } from 'react';
import { Input, InputPhone, Modal, SheetForm } from '@/components/SharedComponents';
import { LinkRow } from '../LinkRow';

type Props = {
  title: string;
  value?: string | null;
  isPhone?: boolean;
  isLocked: boolean;
  onSave: (text: string) => Promise<{ status: boolean }>;
  /** Below the field, for what is typed. */
  children?: (text: string) => ReactNode;
};

/** A text among the settings, changed in a dialog of its own. */
export function TextSetting({ title, value, isLocked, ...form }: Props) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <LinkRow
        isEdit
        title={title}
        subtitle={value || '-'}
        onPress={isLocked ? undefined : () => setOpen(true)}
      />
      <Modal isVisible={isOpen} onClose={close} backdropOpacity={0.4}>
        {isOpen && <TextForm {...form} title={title} start={value ?? ''} onClose={close} />}
      </Modal>
    </>
  );
}

type FormProps = Omit<Props, 'value' | 'isLocked'> & { start: string; onClose: () => void };

function TextForm({ title, start, isPhone, onSave, children, onClose }: FormProps) {
  const [text, setText] = useState(start);
  const Field = isPhone ? InputPhone : Input;
  return (
    <SheetForm title={title} onSave={() => onSave(text)} onClose={onClose}>
      <Field title={title} value={text} onChangeText={setText} />
      {children?.(text)}
    </SheetForm>
  );
}
