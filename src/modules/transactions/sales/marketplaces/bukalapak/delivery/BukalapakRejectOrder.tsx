import {
  GET_SALES_BUKALAPAK_REJECT_REASON_LIST_ACTION,
  POST_SALES_BUKALAPAK_SET_REJECTED_ACTION,
  type BukalapakOrder,
} from '@/actions/ServiceFacade';
import { Notice, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BUKALAPAK } from '../../markets';
import { RejectForm } from '../../RejectForm';
import { readBukalapakOrder } from '../api';
import { canReject } from '../orderState';

export function BukalapakRejectOrder() {
  const { dataOrder } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'BUKALAPAK_REJECT_ORDER_SCREEN');
  const reasons = useRecord<string[]>(GET_SALES_BUKALAPAK_REJECT_REASON_LIST_ACTION);
  const order = useRecord<BukalapakOrder>(() => readBukalapakOrder(dataOrder));
  const texts = language.modMarketplace;
  return (
    <RejectForm
      market={BUKALAPAK}
      record={reasons.phase === 'ready' ? order : reasons}
      canReject={canReject(order.data ?? dataOrder)}
      reasons={reasons.data}
      labelOf={(reason) => reason}
      notice={<Notice kind="warning" text={texts.rememberFeedBl} />}
      heading="Pilih alasan penolakan pesanan :"
      placeholder={texts.inputReason}
      send={(reason, comment) =>
        POST_SALES_BUKALAPAK_SET_REJECTED_ACTION(
          { id: dataOrder.id, reason: comment || reason, reject_reason: reason },
          { store_seller_id: dataOrder.seller_bukalapak_id },
        )
      }
    />
  );
}
