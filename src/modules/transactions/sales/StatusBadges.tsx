import { StatusBadge } from '@/components/SharedComponents';
import { GRAY10, GRAY_DARK, ORANGE, PRIMARY_COLOR, RED } from '@/theme';

type Props = { of: { status: string; status_desc?: string } };

const unheeded = { color: GRAY_DARK, frame: GRAY10 };

export const OrderBadge = ({ of }: Props) => (
  <StatusBadge text={of.status_desc} {...(of.status === 'P' && unheeded)} />
);

const returnStyles: Record<string, object> = { P: { color: ORANGE }, X: { color: RED }, D: unheeded };

export const ReturnBadge = ({ of }: Props) => (
  <StatusBadge text={of.status_desc} color={PRIMARY_COLOR} {...returnStyles[of.status]} />
);
