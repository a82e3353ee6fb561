/*
 * Shows the store's active couriers and its pick-up place, with ways to change both for a user who
 * may update the settings. Content comes from the loaded record, or from the route params while
 * there is none. Couriers are changed on a screen of their own, whereas a newly picked point is
 * handled here: it is looked up as an address first and then saved. A small dialog explains the
 * kinds of delivery.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GET_GEO_ACTION } from '@/actions/ServiceFacade';
import {
  EditIcon,
  ImageFallback,
  MapField,
  Modal,
  Notice,
  Page,
  PlaceMap,
  pointAt,
  Section,
  useMay,
  useParams,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { MapPoint } from '@/platform/ui/mapTypes';
import { pinStore } from '@/services/pinStore';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils';
import { saveSettings, useOnlineSettings } from '../useOnlineSettings';
import { DeliveryKinds } from './DeliveryKinds';

export function OnlineOrderDeliverySettingDetail() {
  const { modGlobal, modOnlineOrder } = language;
  // The settings page spreads its whole settings into these params, so they can stand in for a
  // loaded record.
  const given = useParams('ONLINE_ORDER_NAVIGATOR', 'ONLINE_ORDER_STORE_DELIVERY_DETAIL_SCREEN');
  const { navigate } = useStack('ONLINE_ORDER_NAVIGATOR');
  const mayChange = useMay('online_order_setting')('update');
  const { record } = useOnlineSettings({ onFocus: true });
  const [isLearning, setLearning] = useState(false);
  // Lets the pencil in the section head start picking on the map field below. That field is
  // rendered only for a user who may change the place, hence the optional call.
  const map = useRef<ComponentRef<typeof MapField>>(null);
  // The two sources are not merged: once the record has data, the params are no longer used.
  const settings = record.data ?? given;
  // A missing list counts as empty, and inactive couriers are dropped, so either case can lead to
  // the text for no couriers.
  const couriers = (settings.courier ?? []).filter(({ is_active }) => isOn(is_active));
  // The read-only map is rendered only when there is a point, but the editable field is rendered
  // without one too, so that a first place can be picked.
  const point = pointAt(settings.pick_up_lat, settings.pick_up_lon);

  async function moveTo({ latitude, longitude }: MapPoint) {
    // Taken before the first await. The selected store could change while the address is being
    // looked up, and the save belongs to the store for which the point was picked.
    const inStore = pinStore();
    const { status, data } = await GET_GEO_ACTION({ lat: latitude, lon: longitude });
    // A failed lookup ends the move before anything is saved, so the old point and the old address
    // stay together.
    if (!status) return;
    // Takes the last result that is typed as a route. If the results are a street address, a route
    // and a locality, in that order, the second one is used.
    const street = data?.results?.findLast(({ types }) => types.includes('route'));
    // When no route was found, the address key is left out instead of being sent empty, and only
    // the coordinates are saved.
    await inStore(() =>
      saveSettings({
        ...(street && { pick_up_address: street.formatted_address }),
        pick_up_lat: latitude,
        pick_up_lon: longitude,
      }),
    );
  }

  // A failed load is kept from the page when the params brought a courier list, since there is
  // enough to show. Without that list the page gets the failed record.
  return (
    <Page record={record.phase === 'failed' && given.courier ? undefined : record}>
      <Notice
        text={
          <>
            {modOnlineOrder.learnMoreShip}{' '}
            <Text role="link" style={styles.link} onPress={() => setLearning(true)}>
              {modGlobal.learnMore}
            </Text>
          </>
        }
      />
      <Section
        title={modGlobal.shippingCour}
        action={
          mayChange && (
            <EditIcon
              onPress={() =>
                navigate('ONLINE_ORDER_STORE_SERVICE_DETAIL_SCREEN', { title: modGlobal.shippingCour })
              }
            />
          )
        }
      >
        {couriers.length === 0 && (
          <Text style={TextStyles.regularGreyDark}>{modOnlineOrder.noDelivCour}</Text>
        )}
        {couriers.map(({ courier_online_name: name, photo, detail }) => (
          <View key={name} style={styles.courier}>
            <ImageFallback uri={photo} resizeMode="contain" disabled />
            <View style={styles.texts}>
              <Text style={TextStyles.semiBold}>{name}</Text>
              <Text style={TextStyles.regularSmallGreyDark}>
                {(detail ?? [])
                  .filter(({ is_active }) => isOn(is_active))
                  .map((service) => service.courier_online_detail_name)
                  .join(', ')}
              </Text>
            </View>
          </View>
        ))}
      </Section>
      <Section
        title={modOnlineOrder.orderPickupLoc}
        action={mayChange && <EditIcon onPress={() => map.current?.pick()} />}
      >
        {mayChange ? (
          <MapField ref={map} point={point} onChange={(next) => void moveTo(next)} />
        ) : (
          point && <PlaceMap point={point} />
        )}
        <Text style={[TextStyles.regular, styles.address]}>{settings.pick_up_address}</Text>
      </Section>
      <Modal isVisible={isLearning} onClose={() => setLearning(false)} backdropOpacity={0.4}>
        <DeliveryKinds onClose={() => setLearning(false)} />
      </Modal>
    </Page>
  );
}

const styles = StyleSheet.create({
  link: { ...StyleSheet.flatten(TextStyles.semiBold), color: PRIMARY_COLOR },
  courier: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingVertical: SPACE.s },
  texts: { flex: 1 },
  address: { paddingVertical: SPACE.m },
});
