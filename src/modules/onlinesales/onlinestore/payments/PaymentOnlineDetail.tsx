import {
  DELETE_ONLINE_PAYMENT_MODE_ACTION,
  GET_ONLINE_PAYMENT_MODE_DETAIL_ACTION,
  UPDATE_ONLINE_PAYMENT_MODE_ACTION,
  type OnlinePaymentMethod,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  FormScreen,
  paymentBody,
  paymentValues,
  EmptyOrError,
  useDraft,
  useParams,
  useRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { PaymentOnlineFields } from './fields';

export function PaymentOnlineDetail() {
  const params = useParams('ONLINE_STORE_NAVIGATOR', 'DETAIL_PAYMENT_SCREEN');
  const { id, reload } = params;
  const kind = params.payment_type_id ?? 'BT';
  const record = useRecord<OnlinePaymentMethod>(() => GET_ONLINE_PAYMENT_MODE_DETAIL_ACTION({}, id), {
    key: id,
  });
  const draft = useDraft(paymentValues(record.data));
  return (
    <FormScreen
      record={record.phase === 'failed' ? undefined : record}
      reload={reload}
      onSave={
        record.data && draft.isChanged
          ? () => UPDATE_ONLINE_PAYMENT_MODE_ACTION(paymentBody(kind, draft.values), id)
          : undefined
      }
    >
      {record.data ? (
        <PaymentOnlineFields kind={kind} draft={draft} />
      ) : (
        <EmptyOrError text={language.loadFailed} onRetry={() => void record.reload()} />
      )}
      <DeleteRecord onDelete={() => DELETE_ONLINE_PAYMENT_MODE_ACTION(id)} reload={reload} />
    </FormScreen>
  );
}
