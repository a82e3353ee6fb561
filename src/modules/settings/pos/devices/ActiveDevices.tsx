import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  DELETE_RELEASE_DEVICE_ACTION,
  GET_POS_ACTIVE_DEVICES_ACTION,
  GET_POS_DEVICES_ACTION,
  type ActiveDeviceRecord,
} from '@/actions/ServiceFacade';
import { Icon, ListScreen, Row, SideButton, usePagedList, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IcDevice, IMG_DEVICE, IMG_NO_PRODUCT, RED, SPACE, TextStyles } from '@/theme';
import { ModalReleaseDevice } from './ModalReleaseDevice';

async function countRegistered() {
  const { status, meta } = await GET_POS_DEVICES_ACTION({ per_page: 9999 });
  return { status, data: meta.total ?? 0 };
}

export function ActiveDevices() {
  const registered = useRecord<number>(countRegistered);
  const list = usePagedList(GET_POS_ACTIVE_DEVICES_ACTION, { query: { show_logs: 1 } });
  const [leaving, setLeaving] = useState<ActiveDeviceRecord>();

  return (
    <>
      <ListScreen
        list={list}
        empty={language.not_found}
        emptyPicture={IMG_NO_PRODUCT}
        top={
          <View style={styles.top}>
            <SideButton
              title={
                language.registeredDevices + (registered.phase === 'ready' ? ` (${registered.data})` : '')
              }
              imageBefore={<Image source={IcDevice} contentFit="contain" style={styles.icon} />}
              onPress={() => NavigationService.navigate('POS_NAVIGATOR', { screen: 'DEVICES_SCREEN' })}
              containerStyle={styles.button}
            />
            <Text role="heading" style={TextStyles.bold2}>
              {language.activeDevices}
            </Text>
          </View>
        }
      >
        {(device) => (
          <Row
            title={device.remark || '-'}
            subtitle={device.serial || '-'}
            left={<Image source={IMG_DEVICE} contentFit="contain" style={styles.picture} />}
            aside={<Icon name="x" color={RED} label="yesRelease" onPress={() => setLeaving(device)} />}
          >
            {device.attendance_log?.[0]?.fdate ? (
              <Text style={TextStyles.regularSmallGreyDark}>{device.attendance_log[0].fdate}</Text>
            ) : null}
          </Row>
        )}
      </ListScreen>
      <ModalReleaseDevice
        isVisible={leaving !== undefined}
        onClose={() => setLeaving(undefined)}
        onConfirm={() => leaving && void DELETE_RELEASE_DEVICE_ACTION(leaving.id)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  top: { gap: SPACE.l, marginBottom: SPACE.m },
  button: { height: 48 },
  icon: { width: 24, height: 24, marginRight: SPACE.s },
  picture: { width: 44, height: 44 },
});
