/*
 * Fills the shared reject form with Lazada's reasons and texts, and sends the chosen reason and
 * comment for the order from the route. The order is also read again, so that its current state
 * decides whether it can be rejected.
 */
import { isLazadaRejected, POST_SALES_LAZADA_REJECT_ACTION, type LazadaOrder } from '@/actions/ServiceFacade';
import { useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { LAZADA } from '../markets';
import { RejectForm } from '../RejectForm';

export function LazadaRejectOrder() {
  const { dataOrder, rejectReasons } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'LAZADA_REJECT_ORDER_SCREEN');
  // Until this arrives, the route's order alone decides canReject; afterwards the fields read here
  // override it.
  const record = useRecord<Partial<LazadaOrder>>(() => LAZADA.api.readOrder(dataOrder));
  return (
    <RejectForm
      market={LAZADA}
      record={record}
      canReject={!isLazadaRejected({ ...dataOrder, ...record.data })}
      reasons={rejectReasons}
      labelOf={({ name }) => name}
      heading={language.modMarketplace.selectReasonReject}
      placeholder={language.modMarketplace.commentOpt}
      confirmation={language.marketplaces.rejectQuestion}
      send={(reason, comment) => POST_SALES_LAZADA_REJECT_ACTION(dataOrder, reason, comment)}
    />
  );
}
