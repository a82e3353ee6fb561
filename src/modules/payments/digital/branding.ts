/*
 * Holds the list of wallets that can be picked, with their fee texts, and the large logo and color
 * of each payment item. The literal types of WALLETS let a fee serve directly as a key into the
 * texts.
 */
import type { Id } from '@/state/records';
import {
  BLUE_LIGHT,
  IcDana,
  IcDanaLarge,
  IcGopay,
  IcGopayLarge,
  IcLinkaja,
  IcLinkajaLarge,
  IcOvo,
  IcOvoLarge,
  IcQrisLarge,
  IcShopeepay,
  IcShopeepayLarge,
  type Picture,
} from '@/theme';
import { QRIS } from './status';

/** `fee` is a text key, absent where the fee is unknown. */
export const WALLETS = [
  { id: 1, value: 'Ovo', icon: IcOvo, fee: 'onePointFiveTrans' },
  { id: 2, value: 'GoPay', icon: IcGopay, fee: 'pointSevenTrans' },
  { id: 3, value: 'Dana', icon: IcDana, fee: 'pointSevenTrans' },
  { id: 4, value: 'ShopeePay', icon: IcShopeepay, fee: 'pointSevenTrans' },
  { id: 5, value: 'LinkAja', icon: IcLinkaja, fee: undefined },
] as const;

/**
 * Keys are strings, as object keys are in JavaScript, and paymentBranding converts the id to
 * match. The ids 1 to 5 have to agree with those in WALLETS.
 */
const looks: Record<string, { logo: Picture; color: string }> = {
  1: { logo: IcOvoLarge, color: '#4C3494' },
  2: { logo: IcGopayLarge, color: '#00AED6' },
  3: { logo: IcDanaLarge, color: '#108EE9' },
  4: { logo: IcShopeepayLarge, color: '#EE4D2D' },
  5: { logo: IcLinkajaLarge, color: '#E82629' },
  [QRIS]: { logo: IcQrisLarge, color: BLUE_LIGHT },
};

/** Empty for an unknown item. */
export const paymentBranding = (id: Id): { logo?: Picture; color?: string } => looks[String(id)] ?? {};
