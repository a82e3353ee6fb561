import {
  GET_SHIPPING_DOMESTICS_ACTION,
  GET_SHIPPING_FREE_ACTION,
  GET_SHIPPING_INTERNATIONALS_ACTION,
  type ShippingCourierRecord,
} from '@/actions/ServiceFacade';
import { Page, RecordSection, useMay, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { RecordRows } from '../shared/RecordRows';
import { CourierRow } from './CourierRow';
import { FreeShippingCard } from './FreeShippingCard';

export function ShippingInfo() {
  const mayChange = useMay('shipping_general_Info')('update');
  const free = useRecord(GET_SHIPPING_FREE_ACTION, { onFocus: true });
  const domestic = useRecord<ShippingCourierRecord[]>(GET_SHIPPING_DOMESTICS_ACTION, { onFocus: true });
  const international = useRecord<ShippingCourierRecord[]>(GET_SHIPPING_INTERNATIONALS_ACTION, {
    onFocus: true,
  });

  const addDomestic = () =>
    NavigationService.navigate('SHIPPING_NAVIGATOR', { screen: 'ADD_COURIER_SHIPPING_DOMESTIC_SCREEN' });
  const addInternational = () =>
    NavigationService.navigate('SHIPPING_NAVIGATOR', {
      screen: 'ADD_COURIER_SHIPPING_SCREEN',
      params: { international: true, postalcode: false },
    });

  return (
    <Page onRefresh={() => Promise.all([free.reload(), domestic.reload(), international.reload()])}>
      <RecordSection record={free} title={language.couriers.free}>
        {(stored) => <FreeShippingCard stored={stored} isLocked={!mayChange} />}
      </RecordSection>
      <RecordRows
        title={language.couriers.domestic}
        record={domestic}
        after={[free]}
        onAdd={mayChange ? addDomestic : undefined}
        addLabel="add_courier_shipping"
        empty={language.couriers.noDomestic}
      >
        {(courier) => <CourierRow key={courier.courier_id} courier={courier} isDomestic />}
      </RecordRows>
      <RecordRows
        title={language.couriers.international}
        record={international}
        after={[free, domestic]}
        onAdd={mayChange ? addInternational : undefined}
        addLabel="add_courier_shipping"
        empty={language.couriers.noInternational}
      >
        {(courier) => <CourierRow key={courier.courier_id} courier={courier} />}
      </RecordRows>
    </Page>
  );
}
