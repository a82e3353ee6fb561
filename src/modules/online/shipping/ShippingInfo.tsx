import {
  GET_SHIPPING_DOMESTICS_ACTION,
  GET_SHIPPING_FREE_ACTION,
  GET_SHIPPING_INTERNATIONALS_ACTION,
} from '@/actions/ServiceFacade';
import { Page, RowGroup, useMay, useOnce, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { together } from '@/utils';
import { CourierRow } from './CourierRow';
import { FreeShippingCard } from './FreeShippingCard';

const readAll = () =>
  together({
    free: GET_SHIPPING_FREE_ACTION(),
    domestic: GET_SHIPPING_DOMESTICS_ACTION(),
    international: GET_SHIPPING_INTERNATIONALS_ACTION(),
  });

/** Free shipping, and the couriers within the country and beyond it. */
export function ShippingInfo() {
  const mayChange = useMay('shipping_general_Info')('update');
  const record = useRecord(readAll, { onFocus: true });
  const [refresh, isRefreshing] = useOnce(record.reload);
  const { free, domestic = [], international = [] } = record.data ?? {};

  const addDomestic = () =>
    NavigationService.navigate('SHIPPING_NAVIGATOR', { screen: 'ADD_COURIER_SHIPPING_DOMESTIC_SCREEN' });
  const addInternational = () =>
    NavigationService.navigate('SHIPPING_NAVIGATOR', {
      screen: 'ADD_COURIER_SHIPPING_SCREEN',
      params: { international: true, postalcode: false },
    });

  return (
    <Page record={record} isRefreshing={isRefreshing} onRefresh={refresh}>
      <FreeShippingCard stored={free} isLocked={!mayChange} />
      <RowGroup
        title={language.couriers.domestic}
        onAdd={mayChange ? addDomestic : undefined}
        addLabel="add_courier_shipping"
        items={domestic}
        empty={language.couriers.noDomestic}
      >
        {(courier) => <CourierRow key={courier.courier_id} courier={courier} isDomestic />}
      </RowGroup>
      <RowGroup
        title={language.couriers.international}
        onAdd={mayChange ? addInternational : undefined}
        addLabel="add_courier_shipping"
        items={international}
        empty={language.couriers.noInternational}
      >
        {(courier) => <CourierRow key={courier.courier_id} courier={courier} />}
      </RowGroup>
    </Page>
  );
}
