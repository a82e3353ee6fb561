import { StatusBadge } from '@/components/SharedComponents';
import { GREEN, GREEN2, GREEN_LIGHT, RED, RED_LIGHT } from '@/theme';

export const INCOME = 'I';
export const EXPENSE = 'E';
export const CASH_KINDS = [INCOME, EXPENSE] as const;

export const KindBadge = ({ type, text }: { type?: string; text?: string | null }) =>
  type === INCOME ? (
    <StatusBadge text={text || '-'} color={GREEN2} frame={GREEN} backgroundColor={GREEN_LIGHT} />
  ) : (
    <StatusBadge text={text || '-'} color={RED} backgroundColor={RED_LIGHT} />
  );
