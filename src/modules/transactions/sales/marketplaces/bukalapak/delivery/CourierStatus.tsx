import { StyleSheet, Text, View } from 'react-native';
import type { BukalapakOrder } from '@/actions/ServiceFacade';
import { find_courier, get_courier, get_driver } from '@/assets/couriers';
import { completed_order, kurir_jemput_pesanan } from '@/assets/marketplaces';
import {
  ImageScale,
  MainButton,
  LottieAnimation,
  Shadowed,
  SideButton,
  useScreen,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { PINK_BL, SPACE, TextStyles } from '@/theme';
import { sceneOf, statusTexts, type Scene } from './booking';

const MOTIONS: Partial<Record<Scene, typeof find_courier>> = {
  searching: find_courier,
  found: get_courier,
  onTheWay: get_driver,
};

type Props = {
  order: BukalapakOrder;
  /** Instant delivery: a driver comes at once and can be tracked. */
  isInstant: boolean;
  isBooking: boolean;
  onBook: () => void;
  onRefresh: () => void;
};

/** The pick-up's state: not booked, searching for a courier, or on the way. */
export function CourierStatus({ order, isInstant, isBooking, onBook, onRefresh }: Props) {
  const { width } = useScreen();
  const size = Math.min(width * 0.35, 220);
  if (isBooking)
    return (
      <Shadowed style={styles.card}>
        <LottieAnimation source={find_courier} size={size} loop />
        <Text style={TextStyles.semiBold}>Sedang mencari kurir...</Text>
      </Shadowed>
    );
  if (!order.awb)
    return (
      <Shadowed style={styles.card}>
        <Text style={TextStyles.bold1}>Kurir jemput pesanan</Text>
        <ImageScale source={kurir_jemput_pesanan} resizeMode="contain" style={styles.picture} />
        <MainButton
          title={language.modMarketplace.bookCour}
          onPress={onBook}
          containerStyle={styles.button}
          style={{ backgroundColor: PINK_BL }}
        />
      </Shadowed>
    );
  const motion = MOTIONS[sceneOf(order, isInstant)];
  return (
    <Shadowed style={styles.card}>
      {motion ? (
        <LottieAnimation source={motion} size={size} loop />
      ) : (
        <ImageScale source={completed_order} resizeMode="contain" style={styles.check} />
      )}
      <View style={styles.texts}>
        {statusTexts(order).map((text, index) => (
          <Text key={text} style={index === 0 ? TextStyles.bold1 : TextStyles.regular14GreyDark}>
            {text}
          </Text>
        ))}
      </View>
      {isInstant && (
        <SideButton
          title={language.modMarketplace.updateOrder}
          iconBefore={{ name: 'refresh-cw', size: 16 }}
          textStyle={TextStyles.semiBold}
          onPress={onRefresh}
          containerStyle={styles.button}
        />
      )}
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: SPACE.m, padding: SPACE.l, borderRadius: 10 },
  picture: { alignSelf: 'stretch', height: 150 },
  check: { width: 150, height: 150 },
  texts: { alignItems: 'center', gap: SPACE.xs },
  button: { alignSelf: 'stretch', height: 44 },
});
