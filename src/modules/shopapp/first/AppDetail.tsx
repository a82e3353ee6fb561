import type { ComponentProps, ReactNode } from 'react';
import { DeleteRecord, FormScreen, useMay } from '@/components/SharedComponents';

type Props = Pick<ComponentProps<typeof FormScreen>, 'record' | 'onSave' | 'reload'> &
  Pick<ComponentProps<typeof DeleteRecord>, 'onDelete' | 'question'> & {
    module: string;
    /** The fields; locked for those who may only look. */
    children: (isLocked: boolean) => ReactNode;
  };

/** A stored entry of the shop app, as far as the user may change or delete it. */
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
