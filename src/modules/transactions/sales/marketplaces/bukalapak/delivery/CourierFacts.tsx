import { StyleSheet, Text, View } from 'react-native';
import { copyToClipboard, type BukalapakOrder, type Driver } from '@/actions/ServiceFacade';
import {
  Fact,
  Icon,
  ImageFallback,
  Notice,
  Section,
  Shadowed,
  SideButton,
  TEXT_HIT_SLOP,
  Touch,
} from '@/components/SharedComponents';
import { GRAY3, SPACE, TextStyles, WHITE1 } from '@/theme';

type DriverProps = { driver: Driver; onTrack: (address: string) => void };

export const DriverCard = ({ driver, onTrack }: DriverProps) => {
  const { name, phone, photo, live_tracking } = driver;
  return (
    <Shadowed style={styles.driver}>
      <ImageFallback uri={photo} disabled={!photo} style={styles.photo} />
      <View style={styles.texts}>
        <Text style={TextStyles.semiBold}>{name}</Text>
        <Text style={TextStyles.regularSmallGreyDark}>{phone}</Text>
      </View>
      {live_tracking ? (
        <SideButton title="Lacak" textStyle={TextStyles.semiBold} onPress={() => onTrack(live_tracking)} />
      ) : null}
    </Shadowed>
  );
};

export const CourierHint = ({ isBooked, onHelp }: { isBooked: boolean; onHelp: () => void }) =>
  isBooked ? (
    <Notice text="Pastikan pesanan telah siap untuk dikirim." />
  ) : (
    <Notice text="Tekan tombol Pesan Kurir agar kurir menjemput pesanan. ">
      <Touch onPress={onHelp} hitSlop={TEXT_HIT_SLOP}>
        <Text style={TextStyles.semiBoldBlueDark}>Lihat petunjuk</Text>
      </Touch>
    </Notice>
  );

export function CourierFacts({ order }: { order: BukalapakOrder }) {
  const { awb, status = '', address_pickup_shop, address_full } = order;
  return (
    <>
      {status === 'accepted' && (
        <View style={styles.address}>
          <Text style={TextStyles.smallSemiBoldGreyDark}>Alamat penjemputan</Text>
          <Text style={TextStyles.regular}>{address_pickup_shop || '-'}</Text>
        </View>
      )}
      <Section title="Informasi pesanan">
        {awb ? (
          <View style={styles.code}>
            <Text style={TextStyles.regular14GreyDark}>Kode booking</Text>
            <Text style={[TextStyles.semiBold, styles.value]}>{awb}</Text>
            <Icon
              name="copy"
              label="copy"
              onPress={() => void copyToClipboard(awb)}
              container={styles.copy}
            />
          </View>
        ) : (
          <Fact label="Kode booking" value="Kode booking tersedia setelah pesan kurir" />
        )}
        <Fact label="Jasa pengiriman" value={order.shipping_agency || '-'} />
        {(status === 'remitted' || status === 'delivered') && (
          <Fact label="Alamat penjemputan" value={address_pickup_shop || '-'} />
        )}
        <Fact label="Alamat pengiriman" value={address_full || '-'} />
      </Section>
    </>
  );
}

const styles = StyleSheet.create({
  driver: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, padding: SPACE.m, borderRadius: 10 },
  photo: { width: 52, height: 52, borderRadius: 26 },
  texts: { flex: 1, gap: 2 },
  address: { gap: SPACE.xs, padding: SPACE.m, borderRadius: 10, backgroundColor: WHITE1 },
  code: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  value: { flex: 1, textAlign: 'right' },
  copy: { width: 28, marginRight: -SPACE.xs },
});
