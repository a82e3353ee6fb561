import { GRAY2, GREEN, ORANGE3, RED } from '@/theme';

const UNDER_WAY = '#2BC5F4';

const orders: Record<string, string> = {
  P: ORANGE3,
  A: UNDER_WAY,
  S: UNDER_WAY,
  T: UNDER_WAY,
  X: RED,
  Z: GREEN,
};

/** The service sends a return's status only as translated text. */
const returns: [color: string, words: string[]][] = [
  [ORANGE3, ['Pending']],
  [UNDER_WAY, ['Dikonfirmasi', 'Shipping', 'Confirmed', 'Dikirim', 'Terkirim', 'Shipped']],
  [RED, ['Batal', 'Cancel']],
  [GREEN, ['Completed', 'Selesai']],
];

export const orderColor = (status?: string | null) => orders[status ?? ''] ?? GRAY2;

export const returnColor = (words?: string | null) =>
  returns.find(([, known]) => known.includes(words ?? ''))?.[0] ?? GRAY2;
