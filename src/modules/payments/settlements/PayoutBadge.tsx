import { StatusBadge } from '@/components/SharedComponents';
import { GRAY_DARK, GREEN, GREEN2 } from '@/theme';

export const PayoutBadge = ({ text, isGreen }: { text?: string | null; isGreen: boolean }) => (
  <StatusBadge text={text} color={isGreen ? GREEN2 : GRAY_DARK} frame={isGreen ? GREEN : GRAY_DARK} />
);
