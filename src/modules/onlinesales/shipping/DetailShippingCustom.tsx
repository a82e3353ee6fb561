import { useState } from 'react';
import { GET_SHIPPING_RATE_COURIER_ACTION, type ShippingRateRecord } from '@/actions/ServiceFacade';
import {
  ListScreen,
  ModalConfirmDelete,
  ModalFilter,
  useFilter,
  useMay,
  useSingleFlight,
  usePagedList,
  useParams,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { CourierNameCard } from './CourierNameCard';
import { deleteRate, ModalDetailRate } from './ModalDetailRate';
import { RateCard } from './RateCard';
import { isAbroad, rateKindOf, sortsOf } from './rates';

/** Name and rates of a custom courier. */
export function DetailShippingCustom() {
  const courier = useParams('SHIPPING_NAVIGATOR', 'DETAIL_SHIPPING_CUSTOM_SCREEN');
  const { courier_id, postalcode } = courier;
  const { navigate } = useStack('SHIPPING_NAVIGATOR');
  const mayChange = useMay(postalcode ? 'shipping_postal_code' : 'shipping_general_Info')('update');
  const kind = rateKindOf(courier);
  const filter = useFilter();
  const list = usePagedList(
    (query) => GET_SHIPPING_RATE_COURIER_ACTION(query, postalcode ? courier_id : undefined),
    {
      key: courier_id,
      query: {
        ...filter.sort,
        search: '',
        ...(!postalcode && { international: isAbroad(courier), courier_id }),
      },
    },
  );
  const [open, setOpen] = useState<ShippingRateRecord>();
  const [leaving, setLeaving] = useState<ShippingRateRecord>();
  const [remove] = useSingleFlight(async (rate: ShippingRateRecord) => {
    if ((await deleteRate(rate)).status) list.reload();
  });

  return (
    <>
      <ListScreen
        hasBottomBar
        search
        list={list}
        filter={filter}
        top={<CourierNameCard courier={courier} isLocked={!mayChange} />}
        empty={language.couriers.noRates}
        onAdd={
          mayChange
            ? () => navigate('ADD_SHIPPING_RATE_SCREEN', { ...courier, reload: list.reload })
            : undefined
        }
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
      <ModalDetailRate rate={open} onReload={list.reload} onClose={() => setOpen(undefined)} />
      <ModalConfirmDelete
        isVisible={leaving !== undefined}
        onClose={() => setLeaving(undefined)}
        delay={350}
        onConfirm={() => leaving && void remove(leaving)}
        text={`${language.confirm_delete_rate} "${courier.name}"?`}
      />
    </>
  );
}
