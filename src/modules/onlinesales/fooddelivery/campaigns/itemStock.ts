import type { GrabFoodShortItem } from '@/actions/ServiceFacade';
import { counted, language } from '@/languages';
import { RED } from '@/theme';
import { isOn, wholeUnits } from '@/utils';

export function itemStock({ detail }: GrabFoodShortItem): { text: string; color?: string } {
  const { unlimited, outOfStock } = language.modGlobal;
  if (!isOn(detail?.track_inventory)) return { text: unlimited };
  if (wholeUnits(detail?.stock_qty) <= 0) return { text: outOfStock, color: RED };
  return { text: counted(detail?.stock_qty, 'stock') };
}
