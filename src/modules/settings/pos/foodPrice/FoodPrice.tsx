import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GET_FOOD_MARKING_ACTION, type FoodMarkingService } from '@/actions/ServiceFacade';
import { Icon, ImageScale, Modal, Page, Row, useRecord } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { GRAY10, GRAY5, GRAY_TEXT, IMG_HARGA_OJEK, PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import { isOn } from '@/utils';
import { partnerBranding, useVisibleServices } from './branding';
import { openFoodPrice } from './route';

export function FoodPrice() {
  const record = useRecord<FoodMarkingService[]>(() => GET_FOOD_MARKING_ACTION({}), { onFocus: true });
  const services = record.data ?? [];
  const isSeen = useVisibleServices();
  const [isHelping, setHelping] = useState(false);
  const open = (service: FoodMarkingService) => {
    const title = service.ojek_online_food_name;
    openFoodPrice({
      screen: 'FOOD_PRICE_LIST_SCREEN',
      params: { title, targetMarker: service, targetMarkers: services, data: services },
    });
  };
  return (
    <>
      <Page record={record}>
        <View>
          <ImageScale source={IMG_HARGA_OJEK} ratio={0.4} style={styles.banner} />
          <Icon name="info" label="learn_more" onPress={() => setHelping(true)} container={styles.info} />
        </View>
        <View>
          {services.filter(isSeen).map((service) => (
            <Service key={service.ojek_online_food_id} service={service} onPress={() => open(service)} />
          ))}
        </View>
      </Page>
      <Modal place="bottom" isVisible={isHelping} onClose={() => setHelping(false)}>
        <View style={styles.help}>
          <Text role="heading" style={TextStyles.bold2}>
            {language.modGlobal.foodDelivery}
          </Text>
          <Text style={TextStyles.regular}>{language.modPOS.setProdSelling}</Text>
        </View>
      </Modal>
    </>
  );
}

function Service({ service, onPress }: { service: FoodMarkingService; onPress: () => void }) {
  const { logo, greyLogo } = partnerBranding(service.ojek_online_food_id);
  const { enabled, disabled } = language.modGlobal;
  const isActive = isOn(service.is_active_marking_item);
  const count = Number(service.total_item);
  const color = isActive ? PRIMARY_COLOR : GRAY_TEXT;
  return (
    <Row
      title={service.ojek_online_food_name}
      subtitle={isActive && count > 0 ? counted(count, 'product') : undefined}
      left={<Image source={isActive ? logo : greyLogo} contentFit="contain" style={styles.logo} />}
      right={
        <>
          <Text
            style={[
              TextStyles.smallSemiBold,
              styles.badge,
              { color, borderColor: isActive ? color : GRAY10 },
            ]}
          >
            {isActive ? enabled : disabled}
          </Text>
          <Icon name="chevron-right" color={GRAY5} container={styles.chevron} />
        </>
      }
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  banner: { borderRadius: 10 },
  info: {
    position: 'absolute',
    right: SPACE.s,
    bottom: SPACE.s,
    borderRadius: 20,
    backgroundColor: WHITE,
  },
  help: { gap: SPACE.m, padding: SPACE.l, paddingBottom: SPACE.xl },
  logo: { width: 40, height: 40 },
  badge: { paddingHorizontal: SPACE.s, paddingVertical: 3, borderWidth: 1, borderRadius: 12 },
  chevron: { width: 24 },
});
