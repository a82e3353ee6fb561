import type { ComponentProps, ReactNode } from 'react';
import { DeleteRecord, EmptyOrError, FormScreen, type LoadedRecord } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = Pick<ComponentProps<typeof FormScreen>, 'onSave' | 'isLocked'> &
  Partial<Pick<ComponentProps<typeof DeleteRecord>, 'onDelete' | 'question'>> & {
    record: LoadedRecord<unknown>;
    children: ReactNode;
  };

/** The form of a stored record, which can be deleted even if it couldn't be read. */
export function DetailForm({ record, onSave, isLocked, onDelete, question, children }: Props) {
  const hasFailed = record.phase === 'failed';
  return (
    <FormScreen
      record={hasFailed ? undefined : record}
      onSave={hasFailed ? undefined : onSave}
      isLocked={isLocked}
    >
      {hasFailed ? (
        <EmptyOrError text={language.loadFailed} onRetry={() => void record.reload()} />
      ) : (
        children
      )}
      {onDelete && <DeleteRecord question={question} onDelete={onDelete} />}
    </FormScreen>
  );
}
