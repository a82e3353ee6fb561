import type { ComponentProps } from 'react';
import { Input } from '@/components/SharedComponents';

type Props = Pick<ComponentProps<typeof Input>, 'readOnly' | 'onFocus' | 'onBlur' | 'style'> & {
  label: string;
  value: number;
  onChangeText: (value: number) => void;
};

/** Borderless amount input; empty means 0. */
export const TextInputCurrency = ({ label, ...input }: Props) => (
  <Input decimal money placeholder={label} {...input} container={styles.grows} rowStyle={styles.bare} />
);

const styles = {
  grows: { flex: 1 },
  bare: { borderWidth: 0, backgroundColor: 'transparent' },
} as const;
