import type { PPOBTopUpRecord } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { GREEN2, ORANGE, RED } from '@/theme';

export type State = { text: string; color: string };

export function stateOf(status: number | string): State {
  const { modGlobal, modMarketplace } = language;
  if (Number(status) === 1) return { text: modGlobal.success, color: GREEN2 };
  if (Number(status) === 2) return { text: modMarketplace.inProcess, color: ORANGE };
  return { text: modGlobal.failed, color: RED };
}

/** Only a definite failure is red; other statuses may still change. */
export function saleStateOf(status: number | string): State {
  const { success, beingProc, failed } = language.modGlobal;
  const text = { 1: success, 2: beingProc }[Number(status)] ?? failed;
  return { text, color: { 0: RED, 1: GREEN2 }[Number(status)] ?? ORANGE };
}

/** The transfer for such a top-up hasn't been reported yet. */
export const isUnreported = ({ status, detail }: PPOBTopUpRecord) => Number(status) === 2 && !detail?.tf_date;

/** A top-up has only a formatted amount, such as "500,000" or "500.000,00". */
export const pointsOf = ({ fnominal_point }: Pick<PPOBTopUpRecord, 'fnominal_point'>) =>
  Number(fnominal_point.replace(/[.,]\d{1,2}$/, '').replace(/\D/g, ''));
