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
  saveLatest,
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
  const read = () => GET_ONLINE_PAYMENT_MODE_DETAIL_ACTION({}, id);
  const record = useRecord<OnlinePaymentMethod>(read, { key: id });
  const draft = useDraft(paymentValues(record.data));
  const save = () =>
    saveLatest(read, (latest) =>
      UPDATE_ONLINE_PAYMENT_MODE_ACTION(paymentBody(kind, draft.over(paymentValues(latest))), id),
    );
  return (
    <FormScreen
      record={record.phase === 'failed' ? undefined : record}
      reload={reload}
      onSave={record.data && draft.isChanged ? save : undefined}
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
