import type { MarketplaceOrder } from '@/actions/ServiceFacade';
import { NavigationService } from '@/services/NavigationService';

export function openSalesOrder(order: MarketplaceOrder, reload?: () => void) {
  const { order_id_zemtak, invoice_zemtak, status_code_zemtak } = order;
  if (!order_id_zemtak) return;
  NavigationService.navigate('TRANSACTION_NAVIGATOR', {
    screen: 'DETAIL_ORDER_SCREEN',
    params: {
      id: order_id_zemtak,
      title: invoice_zemtak ?? '',
      // Completed and cancelled orders are kept apart from the open ones. A return has an id of its own.
      status: status_code_zemtak ?? undefined,
      reload,
    },
  });
}
