import type { MarketplaceOrder } from '@/actions/ServiceFacade';
import { NavigationService } from '@/services/NavigationService';

export function openSalesOrder(order: MarketplaceOrder) {
  const { order_id_zemtak, invoice_zemtak, status_code_zemtak } = order;
  if (!order_id_zemtak) return;
  NavigationService.navigate('TRANSACTION_NAVIGATOR', {
    screen: 'DETAIL_ORDER_SCREEN',
    params: {
      id: order_id_zemtak,
      title: invoice_zemtak ?? '',
      // Selects the endpoint. A cancelled order is not a return: the return screen would load another
      // document for its id.
      status: status_code_zemtak ?? undefined,
    },
  });
}
