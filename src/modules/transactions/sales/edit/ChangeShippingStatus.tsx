import { UPDATE_ORDER_SHIPPING_STATUS_ACTION, type SalesOrderRecord } from '@/actions/ServiceFacade';
import {
  Fact,
  FormScreen,
  Input,
  InputDate,
  Section,
  useDraft,
  useParams,
  useToday,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { update, type Edits } from '@/services/update';
import { formatWithLocale } from '@/utils';
import { readOrder } from '../orderRules';
import { differsFromRecord } from './differs';

const valuesOf = ({ shipping_date, shipping_track_no }: SalesOrderRecord) => ({
  shipping_date: formatWithLocale(shipping_date),
  shipping_track_no: shipping_track_no ?? '',
});

const saveShipment = update(UPDATE_ORDER_SHIPPING_STATUS_ACTION, {
  read: readOrder,
  values: valuesOf,
  body: (values, { id }) => ({ order_id: id, ...values }),
});

export function ChangeShippingStatus() {
  const order = useParams('TRANSACTION_NAVIGATOR', 'CHANGE_SHIPPING_STATUS_SCREEN');
  const { id, status, shipping_track_no } = order;
  const stored = valuesOf(order);
  const today = useToday();
  const draft = useDraft(stored);
  const shipping_date = draft.values.shipping_date || today;
  /** Today is only a default: a date that somebody has entered meanwhile stays. */
  const edits: Edits<typeof stored> = {
    over(latest) {
      const next = draft.over(latest);
      return { ...next, shipping_date: next.shipping_date || shipping_date };
    },
  };
  const isChanged = differsFromRecord({ ...stored, shipping_track_no }, { ...draft.values, shipping_date });
  return (
    <FormScreen onSave={isChanged ? () => saveShipment(edits, { id, status }) : undefined}>
      <Section title={language.shipping}>
        <Fact label={language.shipperCourier} value={order.shipping_courier_name || '-'} />
        <Fact label={language.shippingServiceType} value={order.shipping_service_type || '-'} />
      </Section>
      <InputDate
        title={language.shippingDate}
        value={shipping_date}
        onChange={(date) => draft.set({ shipping_date: date })}
      />
      <Input title={language.trackingNumber} {...draft.text('shipping_track_no')} />
    </FormScreen>
  );
}
