import type { ComponentProps } from 'react';
import { FilterSheet } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = Pick<ComponentProps<typeof FilterSheet>, 'isVisible' | 'onClose'>;

export const ModalFilterDevices = (props: Props) => (
  <FilterSheet
    {...props}
    sort={[
      { value: 'serial', name: language.seri },
      { value: 'remark', name: language.notes },
    ]}
  />
);
