import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { UPDATE_ONLINE_STORE_SETTING_ACTION, type OnlineCourier } from '@/actions/ServiceFacade';
import {
  afterDialog,
  CheckBox,
  ImageFallback,
  Page,
  Shadowed,
  SwitchLabel,
  useSingleFlight,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils';
import { ModalScrollOnlineOrder } from './ModalScrollOnlineOrder';

export function OnlineOrderDeliveryServiceDetail() {
  const { modGlobal, modOnlineOrder } = language;
  const { courier } = useParams('ONLINE_ORDER_NAVIGATOR', 'ONLINE_ORDER_STORE_SERVICE_DETAIL_SCREEN');
  const [couriers, setCouriers] = useState(courier);
  /** The courier whose terms dialog is open. */
  const [asking, setAsking] = useState<OnlineCourier>();

  const [save, isSaving] = useSingleFlight(async (changed: OnlineCourier) => {
    const { status, data } = await UPDATE_ONLINE_STORE_SETTING_ACTION({ courier: [changed] });
    if (!status) return;
    const name = changed.courier_online_name;
    setCouriers(data?.courier ?? couriers.map((one) => (one.courier_online_name === name ? changed : one)));
  });

  const turn = (one: OnlineCourier, on: boolean) =>
    save({ ...one, is_accept_tnc: on ? 1 : 0, is_active: on ? 1 : 0 });

  const choose = (one: OnlineCourier, at: number, on: boolean) =>
    save({
      ...one,
      detail: one.detail?.map((part, index) => (index === at ? { ...part, is_active: on ? 1 : 0 } : part)),
    });

  return (
    <Page>
      <Text style={TextStyles.regular}>{modOnlineOrder.delivOptions}</Text>
      {couriers.map((one) => (
        <Shadowed key={one.courier_online_name} style={styles.card}>
          <View style={styles.head}>
            <ImageFallback uri={one.photo} resizeMode="contain" disabled />
            <View style={styles.grows}>
              <SwitchLabel
                label={one.courier_online_name}
                value={isOn(one.is_active)}
                disabled={isSaving}
                onSwitch={(on) => (on && one.tnc ? setAsking(one) : void turn(one, on))}
              />
            </View>
          </View>
          {isOn(one.is_active) &&
            one.detail?.map((service, at) => (
              <View key={service.courier_online_detail_name} style={styles.service}>
                <Text style={[TextStyles.regular, styles.grows]}>{service.courier_online_detail_name}</Text>
                <CheckBox
                  isControlled
                  aria-label={service.courier_online_detail_name}
                  value={isOn(service.is_active)}
                  disabled={isSaving}
                  onChange={(on) => void choose(one, at, on)}
                />
              </View>
            ))}
        </Shadowed>
      ))}
      <ModalScrollOnlineOrder
        isVisible={asking !== undefined}
        onClose={() => setAsking(undefined)}
        onConfirm={() => asking && afterDialog(() => void turn(asking, true), 500)}
        headerText={modGlobal.termsCond}
        textButtonYes={modGlobal.understand}
        contentHTML={{ html: asking?.tnc ?? '' }}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  card: { padding: SPACE.m, borderRadius: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  grows: { flex: 1 },
  service: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 40 + SPACE.m,
    marginRight: SPACE.s,
  },
});
