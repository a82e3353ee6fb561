import type { ComponentProps, ReactNode } from 'react';
import { useMay } from '@/components/SharedComponents';
import { DetailForm } from '../../DetailForm';

type Props = Omit<ComponentProps<typeof DetailForm>, 'isLocked' | 'children'> & {
  module: string;
  /** Renders the fields; `isLocked` is true for read-only users. */
  children: (isLocked: boolean) => ReactNode;
};

/** A `DetailForm` that offers update and delete only as the user's rights allow. */
export function AppDetail({ module, onDelete, children, ...form }: Props) {
  const may = useMay(module);
  const isLocked = !may('update');
  return (
    <DetailForm {...form} isLocked={isLocked} onDelete={may('destroy') ? onDelete : undefined}>
      {children(isLocked)}
    </DetailForm>
  );
}
