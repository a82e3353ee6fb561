import { StatusBadge } from '@/components/SharedComponents';
import { GRAY10, GRAY_DARK, ORANGE, PRIMARY_COLOR, RED } from '@/theme';

type Props = { document: { status: string; status_desc?: string } };

const unheeded = { color: GRAY_DARK, frame: GRAY10 };

export const OrderBadge = ({ document }: Props) => (
  <StatusBadge text={document.status_desc} {...(document.status === 'P' && unheeded)} />
);

const returnStyles: Record<string, object> = { P: { color: ORANGE }, X: { color: RED }, D: unheeded };

export const ReturnBadge = ({ document }: Props) => (
  <StatusBadge text={document.status_desc} color={PRIMARY_COLOR} {...returnStyles[document.status]} />
);
