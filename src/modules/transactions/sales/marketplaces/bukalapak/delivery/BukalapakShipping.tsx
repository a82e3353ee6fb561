import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { POST_SALES_BUKALAPAK_SET_DELIVERY_TYPE_ACTION, type BukalapakOrder } from '@/actions/ServiceFacade';
import {
  ChoiceRow,
  Foot,
  FootButton,
  Icon,
  ModalConfirm,
  Page,
  useSingleFlight,
  useParams,
  useRecord,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { PINK_BL, SPACE, TextStyles, WHITE1 } from '@/theme';
import { BUKALAPAK } from '../../markets';
import { MarketPicture } from '../../ProductPicture';
import { readBukalapakOrder } from '../api';

const WAYS = [
  {
    value: 'pick up',
    icon: 'truck',
    title: 'Kurir jemput pesanan',
    text: 'Kurir akan menjemput pesanan ke tempat Anda',
  },
  {
    value: 'drop off',
    icon: 'package',
    title: 'Antar ke konter',
    text: 'Anda mengantarkan pesanan ke konter kurir pilihan pembeli',
  },
] as const;

/** The choice between pick-up and drop-off, when the buyer allows both. */
export function BukalapakShipping() {
  const { dataOrder } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'BUKALAPAK_SHIPPING_ORDER_SCREEN');
  const { goBack, replace } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const record = useRecord<BukalapakOrder>(() => readBukalapakOrder(dataOrder));
  const [way, setWay] = useState<(typeof WAYS)[number]['value']>();
  const [isAsking, setAsking] = useState(false);

  const [bringIt, isSending] = useSingleFlight(async () => {
    const { status } = await POST_SALES_BUKALAPAK_SET_DELIVERY_TYPE_ACTION(
      { id: dataOrder.id, option_shipping: 'drop off' },
      { store_seller_id: dataOrder.seller_bukalapak_id },
    );
    if (status) goBack();
  });

  function goOn() {
    if (way === 'drop off') return setAsking(true);
    // Replace, so that back returns to the order: once a courier is booked there is nothing to choose here.
    replace('BUKALAPAK_FIND_COURIER_SCREEN', {
      title: language.modMarketplace.deliverConf,
      dataOrder,
    });
  }

  return (
    <>
      <Page
        record={record}
        foot={
          <Foot>
            <FootButton
              title="Selanjutnya"
              disabled={!way || isSending || Boolean(record.data?.awb)}
              onPress={goOn}
              color={PINK_BL}
            />
          </Foot>
        }
      >
        <View style={styles.courier}>
          <MarketPicture uri={dataOrder.shipping_image} logo={BUKALAPAK.logo} size={42} />
          <Text style={[TextStyles.semiBold, styles.agency]}>{dataOrder.shipping_agency}</Text>
        </View>
        <View role="radiogroup">
          {WAYS.map(({ value, icon, title, text }) => (
            <ChoiceRow
              key={value}
              left={<Icon name={icon} size={22} container={styles.icon} />}
              title={title}
              text={text}
              isChosen={way === value}
              color={PINK_BL}
              onPress={() => setWay(value)}
            />
          ))}
        </View>
      </Page>
      <ModalConfirm
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        delay={500}
        onConfirm={() => void bringIt()}
        text={language.marketplaces.dropOffQuestion}
      />
    </>
  );
}

const styles = StyleSheet.create({
  courier: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    padding: SPACE.m,
    borderRadius: 10,
    backgroundColor: WHITE1,
  },
  agency: { flex: 1 },
  icon: { width: 28 },
});
