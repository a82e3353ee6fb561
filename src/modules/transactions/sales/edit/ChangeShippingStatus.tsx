import { UPDATE_ORDER_SHIPPING_STATUS_ACTION } from '@/actions/ServiceFacade';
import {
  Fact,
  FormScreen,
  Input,
  InputDate,
  Section,
  submitTo,
  useDraft,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { formatWithLocale } from '@/utils';
import { differsFromRecord } from './differs';

export function ChangeShippingStatus() {
  const order = useParams('TRANSACTION_NAVIGATOR', 'CHANGE_SHIPPING_STATUS_SCREEN');
  const { id, shipping_date, shipping_track_no } = order;
  const { values, set, text } = useDraft({
    shipping_date: formatWithLocale(shipping_date) || formatWithLocale(),
    shipping_track_no: shipping_track_no ?? '',
  });
  // An unshipped order defaults to today, which counts as a change so that it can be saved.
  const stored = { shipping_date: shipping_date && formatWithLocale(shipping_date), shipping_track_no };
  const save = () =>
    submitTo(['order', order.id], () => UPDATE_ORDER_SHIPPING_STATUS_ACTION({ order_id: id, ...values }));
  return (
    <FormScreen onSave={differsFromRecord(stored, values) ? save : undefined}>
      <Section title={language.shipping}>
        <Fact label={language.shipperCourier} value={order.shipping_courier_name || '-'} />
        <Fact label={language.shippingServiceType} value={order.shipping_service_type || '-'} />
      </Section>
      <InputDate
        title={language.shippingDate}
        value={values.shipping_date}
        onChange={(date) => set({ shipping_date: date })}
      />
      <Input title={language.trackingNumber} {...text('shipping_track_no')} />
    </FormScreen>
  );
}
