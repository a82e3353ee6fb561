import type { ComponentProps, ReactNode } from 'react';
import {
  DeleteRecord,
  EmptyOrError,
  FormScreen,
  useMay,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = Pick<ComponentProps<typeof FormScreen>, 'onSave'> &
  Pick<ComponentProps<typeof DeleteRecord>, 'onDelete' | 'question'> & {
    /** The list's key in the rights tree; without one, whoever gets here may change everything. */
    module?: string;
    record: LoadedRecord<unknown>;
    /** Renders the fields; `isLocked` is true for read-only users. */
    children: (isLocked: boolean) => ReactNode;
  };

/** The edit form of a listed record, which can be deleted even if it can't be read. */
export function DetailForm({ module, record, children, onDelete, question, onSave }: Props) {
  const can = useMay(module ?? '');
  const may = (feature: Parameters<typeof can>[0]) => !module || can(feature);
  const isLocked = !may('update');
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
        children(isLocked)
      )}
      {may('destroy') && <DeleteRecord question={question} onDelete={onDelete} />}
    </FormScreen>
  );
}
