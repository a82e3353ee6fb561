import type { SingleMovement } from '@/actions/ServiceFacade';
import { NavigationService } from '@/services/NavigationService';
import { documentOpener, type Can, type StockDocumentKind } from '../kinds';

const documents: Record<string, StockDocumentKind> = {
  INCOMING: 'incoming',
  OUTGOING: 'outgoing',
  PRODUCTION_IN: 'production',
  PRODUCTION_OUT: 'production',
  OPNAME: 'opname',
};

const sales = {
  ONLINE_SALE: 'DETAIL_ORDER_SCREEN',
  POS_SALE: 'DETAIL_ORDER_SCREEN',
  ONLINE_CANCEL: 'DETAIL_ORDER_SCREEN',
  POS_CANCEL: 'DETAIL_ORDER_SCREEN',
  SALE_RETURN: 'DETAIL_RETURN_ORDER_SCREEN',
} as const;

/** The press handler of a movement's row, if its source can be opened. */
export function openerOf(movement: SingleMovement, can: Can) {
  const { id_data: id, type, status, ref_no } = movement;
  const kind = documents[type];
  const screen = sales[type as keyof typeof sales];
  if (!id) return undefined;
  if (kind) return documentOpener(kind, can, { id, status });
  if (!screen) return undefined;
  return () =>
    NavigationService.navigate('TRANSACTION_NAVIGATOR', {
      screen,
      params: { title: ref_no ?? '', ...movement, id },
    });
}
