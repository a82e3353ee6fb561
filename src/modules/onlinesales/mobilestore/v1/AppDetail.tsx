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
    module: string;
    record: LoadedRecord<unknown>;
    /** Renders the fields; `isLocked` is true for read-only users. */
    children: (isLocked: boolean) => ReactNode;
  };

/** An edit form that offers update and delete only as the user's rights allow. */
export function AppDetail({ module, record, children, onDelete, question, onSave }: Props) {
  const may = useMay(module);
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
