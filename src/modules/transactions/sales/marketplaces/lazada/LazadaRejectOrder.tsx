import { POST_SALES_LAZADA_REJECT_ACTION } from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { LAZADA } from '../markets';
import { RejectForm } from '../RejectForm';

export function LazadaRejectOrder() {
  const { dataOrder, rejectReasons } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'LAZADA_REJECT_ORDER_SCREEN');
  return (
    <RejectForm
      market={LAZADA}
      reasons={rejectReasons}
      labelOf={({ name }) => name}
      heading={language.modMarketplace.selectReasonReject}
      placeholder={language.modMarketplace.commentOpt}
      confirmation={language.marketplaces.rejectQuestion}
      send={(reason, comment) => POST_SALES_LAZADA_REJECT_ACTION(dataOrder, reason, comment)}
    />
  );
}
