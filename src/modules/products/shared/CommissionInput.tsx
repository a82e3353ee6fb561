import type { ComponentProps } from 'react';
import { ShareInput } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = Omit<ComponentProps<typeof ShareInput>, 'title' | 'desc'>;

/** The staff's commission: an amount or a percentage of the price. */
export const CommissionInput = (props: Props) => (
  <ShareInput title={language.commission} desc={language.commission_desc} {...props} />
);
