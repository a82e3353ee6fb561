import { useEffect, useEffectEvent, useState } from 'react';
import {
  DOWNLOAD_BUKALAPAK_ORDER_ACTION,
  POST_SALES_BUKALAPAK_SET_DELIVERY_TYPE_ACTION,
  type BukalapakOrder,
} from '@/actions/ServiceFacade';
import {
  Foot,
  FootButton,
  Page,
  useSingleFlight,
  useParams,
  useRecord,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';
import { PINK_BL, WHITE } from '@/theme';
import { isOn } from '@/utils';
import { readBukalapakOrder } from '../api';
import { ModalBukalapak } from '../ModalBukalapak';
import { driverOf } from './booking';
import { CourierFacts, CourierHint, DriverCard } from './CourierFacts';
import { CourierStatus } from './CourierStatus';
import { ShimmerDelivery } from './ShimmerDelivery';

/** Books a courier pick-up and tracks it until the order is completed. */
export function BukalapakFindCourier() {
  const { dataOrder, includeFindCourier } = useParams(
    'MARKETPLACE_SALES_NAVIGATOR',
    'BUKALAPAK_FIND_COURIER_SCREEN',
  );
  const { navigate } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const read = () => readBukalapakOrder(dataOrder);
  const record = useRecord<BukalapakOrder>(read);
  const order = record.data;
  const [isInstant, setInstant] = useState(false);
  const [isHelping, setHelping] = useState(false);
  if (!isInstant && isOn(order?.instant_pickup)) setInstant(true);

  const [book] = useSingleFlight(() =>
    POST_SALES_BUKALAPAK_SET_DELIVERY_TYPE_ACTION(
      { id: dataOrder.id, option_shipping: 'pick up' },
      { store_seller_id: dataOrder.seller_bukalapak_id },
    ),
  );
  const [refresh] = useSingleFlight(async () => {
    const { status, data } = await read();
    if (!status) return toast.error(language.loadFailed);
    record.replace(data as BukalapakOrder);
    toast.success('Pesanan Berhasil Diperbarui');
  });

  const isLoaded = order !== undefined;
  const bookAtOnce = useEffectEvent(() => void book());
  useEffect(() => {
    if (isLoaded && includeFindCourier) bookAtOnce();
  }, [isLoaded, includeFindCourier]);

  if (record.phase === 'loading') return <ShimmerDelivery />;
  if (!order) return <Page record={record} />;

  const driver = driverOf(order);
  const isBooked = Boolean(order.awb);
  return (
    <>
      <Page
        record={record}
        foot={
          <Foot>
            <FootButton
              title={language.modMarketplace.downOrder}
              disabled={!isBooked}
              iconBefore={isBooked ? { name: 'download', color: WHITE } : undefined}
              onPress={() => void DOWNLOAD_BUKALAPAK_ORDER_ACTION(dataOrder)}
              color={PINK_BL}
            />
          </Foot>
        }
      >
        <CourierStatus
          order={order}
          isInstant={isInstant}
          isBooking={record.isStale}
          onBook={() => void book()}
          onRefresh={() => void refresh()}
        />
        {isInstant && driver && (
          <DriverCard
            driver={driver}
            onTrack={(dataTracking) =>
              navigate('BUKALAPAK_LIVE_TRACKING_SCREEN', { title: 'Pelacakan Langsung', dataTracking })
            }
          />
        )}
        {order.status === 'accepted' && <CourierHint isBooked={isBooked} onHelp={() => setHelping(true)} />}
        <CourierFacts order={order} />
      </Page>
      <ModalBukalapak isVisible={isHelping} source="delivery_instructions" onClose={setHelping} />
    </>
  );
}
