import type { ComponentProps, ReactNode } from 'react';
import { language } from '@/languages';
import { EmptyOrError } from '../feedback/EmptyOrError';
import type { LoadedRecord } from '../hooks/useRecord';
import { DeleteRecord } from './DeleteRecord';
import { FormScreen } from './FormScreen';

type Props = Omit<ComponentProps<typeof FormScreen>, 'record' | 'question' | 'children'> &
  Pick<ComponentProps<typeof DeleteRecord>, 'question'> & {
    record: LoadedRecord<unknown>;
    children?: ReactNode;
    /** Undefined for a user who may not delete it. */
    onDelete?: ComponentProps<typeof DeleteRecord>['onDelete'];
  };

/** The form of a listed record. If that can't be read, it can still be deleted. */
export function DetailForm({ record, onSave, onDelete, question, children, ...form }: Props) {
  const hasFailed = record.phase === 'failed';
  return (
    <FormScreen {...form} record={hasFailed ? undefined : record} onSave={hasFailed ? undefined : onSave}>
      {hasFailed ? (
        <EmptyOrError text={language.loadFailed} onRetry={() => void record.reload()} />
      ) : (
        children
      )}
      {onDelete && <DeleteRecord question={question} onDelete={onDelete} />}
    </FormScreen>
  );
}
