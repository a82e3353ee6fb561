import { useState } from 'react';
import type { ShippingRateRecord } from '@/actions/ServiceFacade';
import {
  ListScreen,
  ModalConfirmDelete,
  ModalFilter,
  useFilter,
  useMay,
  usePagedList,
  useParams,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { CourierNameCard } from './CourierNameCard';
import { deleteRate, ModalDetailRate } from './ModalDetailRate';
import { RateCard } from './RateCard';
import { rateKindOf, readRates, sortsOf } from './rates';

/** Name and rates of a custom courier. */
export function DetailShippingCustom() {
  const courier = useParams('SHIPPING_NAVIGATOR', 'DETAIL_SHIPPING_CUSTOM_SCREEN');
  const { navigate } = useStack('SHIPPING_NAVIGATOR');
  const mayChange = useMay(courier.postalcode ? 'shipping_postal_code' : 'shipping_general_Info')('update');
  const kind = rateKindOf(courier);
  const filter = useFilter();
  const list = usePagedList((query) => readRates(courier, query), {
    key: courier.courier_id,
    query: { ...filter.sort, search: '' },
  });
  const [open, setOpen] = useState<ShippingRateRecord>();
  const [leaving, setLeaving] = useState<ShippingRateRecord>();

  return (
    <>
      <ListScreen
        hasBottomBar
        search
        list={list}
        filter={filter}
        top={<CourierNameCard courier={courier} isLocked={!mayChange} />}
        empty={language.couriers.noRates}
        onAdd={mayChange ? () => navigate('ADD_SHIPPING_RATE_SCREEN', courier) : undefined}
        addLabel="add_shipping_rate"
      >
        {(rate) => (
          <RateCard
            rate={rate}
            kind={kind}
            onPress={mayChange ? () => setOpen(rate) : undefined}
            onDelete={mayChange ? () => setLeaving(rate) : undefined}
          />
        )}
      </ListScreen>
      <ModalFilter SORT={sortsOf(kind)} {...filter.sheet} />
      <ModalDetailRate rate={open} courier={courier} onClose={() => setOpen(undefined)} />
      <ModalConfirmDelete
        isVisible={leaving !== undefined}
        onClose={() => setLeaving(undefined)}
        delay={350}
        onConfirm={() => leaving && void deleteRate(leaving)}
        text={`${language.confirm_delete_rate} "${courier.name}"?`}
      />
    </>
  );
}
