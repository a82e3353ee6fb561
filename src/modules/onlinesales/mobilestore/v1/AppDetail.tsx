import type { ComponentProps, ReactNode } from 'react';
import { DeleteRecord, FormScreen, useMay } from '@/components/SharedComponents';

type Props = Pick<ComponentProps<typeof FormScreen>, 'record' | 'onSave' | 'reload'> &
  Pick<ComponentProps<typeof DeleteRecord>, 'onDelete' | 'question'> & {
    module: string;
    /** Renders the fields; `isLocked` is true for read-only users. */
    children: (isLocked: boolean) => ReactNode;
  };

/** An edit form that offers update and delete only as the user's rights allow. */
export function AppDetail({ module, children, onDelete, question, ...form }: Props) {
  const may = useMay(module);
  const isLocked = !may('update');
  return (
    <FormScreen {...form} isLocked={isLocked}>
      {children(isLocked)}
      {may('destroy') && <DeleteRecord question={question} onDelete={onDelete} reload={form.reload} />}
    </FormScreen>
  );
}
