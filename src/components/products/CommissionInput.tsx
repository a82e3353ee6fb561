import type { ComponentProps } from 'react';
import { language } from '@/languages';
import { ShareInput } from '../inputs/ShareInput';

type Props = Omit<ComponentProps<typeof ShareInput>, 'title' | 'desc'>;

/** What the staff earn for a sale: an amount, or a share of the price. */
export const CommissionInput = (props: Props) => (
  <ShareInput title={language.commission} desc={language.commission_desc} {...props} />
);
