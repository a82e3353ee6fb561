import type { ComponentProps } from 'react';
import { language } from '@/languages';
import { ShareInput } from '../inputs/ShareInput';

type Props = Omit<ComponentProps<typeof ShareInput>, 'title' | 'desc'>;

/** The staff's commission: an amount or a percentage of the price. */
export const CommissionInput = (props: Props) => (
  <ShareInput title={language.commission} desc={language.commission_desc} {...props} />
);
