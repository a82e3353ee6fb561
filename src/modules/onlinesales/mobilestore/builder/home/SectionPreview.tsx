import type { ReactNode } from 'react';
import type { SectionKind } from '@/actions/ServiceFacade';
import { Modal, SheetForm } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import type { OpeningProps } from '../kit/useRecordDialog';
import { useAddSection } from './useAddSection';

type Props = OpeningProps<{ id: Id; name: string }> & {
  kind: SectionKind;
  /** The record has no content to show on the home page. */
  isEmpty?: boolean;
  children: ReactNode;
};

/** Previews a section, with a button that adds it to the home page. */
export function SectionPreview({ kind, record, isVisible, onClose, isEmpty, children }: Props) {
  const add = useAddSection(kind);
  return (
    <Modal place="bottom" isVisible={isVisible} onClose={onClose} backdropOpacity={0.4}>
      <SheetForm
        title={record?.name || '-'}
        saveTitle={language.modMobileStore.add}
        onSave={record && !isEmpty ? () => add(record.id) : undefined}
        onClose={onClose}
      >
        {children}
      </SheetForm>
    </Modal>
  );
}
