import {
  GREEN2,
  GREEN_LIGHT2,
  ORANGE,
  ORANGE3,
  ORANGE_DARK,
  ORANGE_LIGHT,
  PRIMARY_COLOR,
  RED,
  RED_DARK,
  WHITE,
} from '@/theme';

/** The colour of outstanding quantities, such as the rest of a transfer. */
export const MISSING = ORANGE_DARK;
const SHORT = '#FEE8E6';

const posted = { color: GREEN2, backgroundColor: GREEN_LIGHT2, icon: 'check' };
const looks: Record<string, typeof posted> = {
  OUTSTANDING: { color: ORANGE3, backgroundColor: ORANGE_LIGHT, icon: 'truck' },
  D: { color: ORANGE3, backgroundColor: ORANGE_LIGHT, icon: 'archive' },
  P: posted,
  POSTED: posted,
  X: { color: RED, backgroundColor: SHORT, icon: 'x' },
};
const other = { color: ORANGE3, backgroundColor: ORANGE_LIGHT, icon: 'alert-circle' };

/** The colours and icon for a status code. */
export const statusAppearance = (status?: string | null) => looks[status?.toUpperCase() ?? ''] ?? other;

/** Keyed in both languages, since the service sends localised status names. */
const textColors: Record<string, string> = {
  DRAFT: MISSING,
  POSTED: GREEN2,
  OUTSTANDING: ORANGE,
  'TUNDA, SELISIH': ORANGE,
  'PENDING, OUTSTANDING': ORANGE,
  BATAL: RED_DARK,
  CANCELLED: RED,
  'RECEIVED, OUTSTANDING': PRIMARY_COLOR,
  'DITERIMA, SELISIH': PRIMARY_COLOR,
};

export const getColorInventory = (text?: string | null) => textColors[text?.toUpperCase() ?? ''] ?? 'black';

type Counted = { qty?: number | string; qty_sys?: number | string | null };

/** The background of a counted line: red if stock is short, green if it matches. */
export function countColor({ qty, qty_sys }: Counted, surplus = WHITE) {
  if (Number(qty_sys) > Number(qty)) return SHORT;
  return qty_sys !== null && Number(qty_sys) < Number(qty) ? surplus : GREEN_LIGHT2;
}
