import { StatusBadge } from '@/components/SharedComponents';
import { GRAY10, GRAY_DARK, GREEN1, RED } from '@/theme';

type Props = { document: { status: string; status_desc?: string } };

const pending = { color: GRAY_DARK, frame: GRAY10 };
const purchases: Record<string, object> = { P: pending, T: { color: GREEN1 }, X: { color: RED } };
const returns: Record<string, object> = { P: pending, X: { color: RED } };

export const PurchaseBadge = ({ document }: Props) => (
  <StatusBadge text={document.status_desc} {...purchases[document.status]} />
);
export const ReturnBadge = ({ document }: Props) => (
  <StatusBadge text={document.status_desc} {...returns[document.status]} />
);
