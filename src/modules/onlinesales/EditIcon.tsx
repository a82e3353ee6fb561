import type { ComponentProps } from 'react';
import { Icon } from '@/components/SharedComponents';
import { PRIMARY_COLOR } from '@/theme';

type Props = Pick<ComponentProps<typeof Icon>, 'label' | 'disabled' | 'onPress'>;

/** The pencil that opens a form. */
export const EditIcon = ({ label = 'edit', ...button }: Props) => (
  <Icon name="edit-2" color={PRIMARY_COLOR} label={label} {...button} />
);
