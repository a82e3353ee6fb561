/*
 * Lets the user switch couriers and their single services on or off, with each change saved on its
 * own. Switching on a courier that has terms opens the terms dialog first, and the save follows
 * only after they are accepted. Other changes go straight to the save. All of them pass through
 * one updater that finds the courier by name and sends that courier back.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GET_ONLINE_STORE_SETTING_ACTION, type OnlineCourier } from '@/actions/ServiceFacade';
import {
  afterDialog,
  CheckBox,
  ImageFallback,
  Page,
  Shadowed,
  SwitchLabel,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { readPart } from '@/services/factories';
import { changing, update, type Edits } from '@/services/update';
import { SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils';
import { saveSettings, useOnlineSettings } from '../useOnlineSettings';
import { ModalScrollOnlineOrder } from './ModalScrollOnlineOrder';

/**
 * The read step requests the settings again and picks the courier out of the answer, so an edit
 * does not build on the card that happens to be on screen.
 */
const saveCourier = update(saveSettings, {
  // The name is the only identity used for a courier here and must be unique in the list. With no
  // list or no match the result is undefined.
  read: ({ name }: { name: string }) =>
    readPart(GET_ONLINE_STORE_SETTING_ACTION(), ({ courier }) =>
      courier?.find(({ courier_online_name }) => courier_online_name === name),
    ),
  values: (courier) => courier,
  // Only the edited courier is sent, as a list of one, and the others are left out of the request.
  body: (courier) => ({ courier: [courier] }),
});

/** Switches one of a courier's services. */
const switching = (service: string, on: boolean): Edits<OnlineCourier> => ({
  // Copies the courier and changes one entry of its detail list. With services A and B, switching
  // B off keeps A as it is and gives B an is_active of 0. The other entries must go along because
  // the list is sent as a whole.
  over: (courier) => ({
    ...courier,
    detail: courier.detail?.map((one) =>
      one.courier_online_detail_name === service ? { ...one, is_active: on ? 1 : 0 } : one,
    ),
  }),
});

export function OnlineOrderDeliveryServiceDetail() {
  const { modGlobal, modOnlineOrder } = language;
  const { record, settings } = useOnlineSettings();
  /** The courier whose terms dialog is open. */
  const [asking, setAsking] = useState<OnlineCourier>();

  // Acceptance and activity move together: on sends 1 for both, off sends 0 for both.
  const turn = ({ courier_online_name: name }: OnlineCourier, on: boolean) =>
    saveCourier(changing({ is_accept_tnc: on ? 1 : 0, is_active: on ? 1 : 0 }), { name });

  // The dialog depends on the courier having a terms text, not on an earlier acceptance, so it
  // opens at every switching on. Until it is confirmed nothing is saved, and cancelling leaves the
  // stored flag as it was. On confirming, the courier is cleared from the state first, but the
  // handler still holds it from its own render. The save is then handed to afterDialog instead of
  // running within the press. Services are listed only under an active courier.
  return (
    <Page record={record}>
      <Text style={TextStyles.regular}>{modOnlineOrder.delivOptions}</Text>
      {settings.courier?.map((one) => (
        <Shadowed key={one.courier_online_name} style={styles.card}>
          <View style={styles.head}>
            <ImageFallback uri={one.photo} resizeMode="contain" disabled />
            <View style={styles.grows}>
              <SwitchLabel
                label={one.courier_online_name}
                value={isOn(one.is_active)}
                onSwitch={(on) => (on && one.tnc ? setAsking(one) : void turn(one, on))}
              />
            </View>
          </View>
          {isOn(one.is_active) &&
            one.detail?.map(({ courier_online_detail_name: service, is_active }) => (
              <View key={service} style={styles.service}>
                <Text style={[TextStyles.regular, styles.grows]}>{service}</Text>
                <CheckBox
                  isControlled
                  aria-label={service}
                  value={isOn(is_active)}
                  onChange={(on) =>
                    void saveCourier(switching(service, on), { name: one.courier_online_name })
                  }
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
