import { ScrollView, StyleSheet, Text } from 'react-native';
import type { BukalapakOrder } from '@/actions/ServiceFacade';
import { Fact, Modal, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { GRAY3, SPACE, TextStyles } from '@/theme';
import { formatWithLocale } from '@/utils';
import { priceText } from '../shared/price';

const useCurrency = () => useSelectedStore().currency_id;
const dayText = (date?: string | null) => (date ? formatWithLocale(date, 'd MMMM yyyy, HH:mm') : '-');

type Props = { dataOrder: BukalapakOrder; handleMoreDetails: () => void };

export function BukalapakRenderDetailOrder({ dataOrder, handleMoreDetails }: Props) {
  const currency = useCurrency();
  const texts = language.modGlobal;
  return (
    <>
      <Fact label={texts.purchaseDate} value={dayText(dataOrder.buy_date)} />
      <Fact label={texts.customer} value={dataOrder.buyer_name || '-'} />
      <Fact label={texts.total} value={priceText(dataOrder.grand_total, currency)} />
      <Touch onPress={handleMoreDetails} style={styles.more}>
        <Text style={TextStyles.semiBoldPinkBL}>{language.modMarketplace.seeMoreDetail}</Text>
      </Touch>
    </>
  );
}

type DetailProps = { isVisible: boolean; onClose: (isOpen: false) => void; dataDetail: BukalapakOrder };

export function ModalDetail({ isVisible, onClose, dataDetail }: DetailProps) {
  const currency = useCurrency();
  const { products = [], shipping_fee, ...order } = dataDetail;
  const count = products.reduce((sum, line) => sum + (Number(line.quantity) || 0), 0);
  const goods = products.reduce(
    (sum, line) => sum + (Number(line.quantity) || 0) * (Number(line.price) || 0),
    0,
  );
  const facts = [
    ['Tanggal beli', dayText(order.buy_date)],
    ['Pelanggan', order.buyer_name],
    ['Penerima', order.receiver_name || order.buyer_name],
    ['Kurir pengiriman', order.shipping_agency],
    ['Kode Booking', order.awb],
    ['Status pesanan', order.status_desc],
    ['Metode pembayaran', order.payment_method],
    ['Total produk', String(count)],
    ['Biaya produk', priceText(goods, currency)],
    ['Biaya pengiriman', priceText(shipping_fee, currency)],
    ['Total pembayaran', priceText(order.grand_total, currency)],
  ] as const;
  return (
    <Modal place="bottom" isVisible={isVisible} onClose={() => onClose(false)} backdropOpacity={0.4}>
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <Text role="heading" style={[TextStyles.bold1, styles.title]}>
          Detail Pesanan
        </Text>
        {facts.map(([label, value]) => (
          <Fact key={label} label={label} value={value || '-'} />
        ))}
      </ScrollView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  more: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: SPACE.l, paddingBottom: SPACE.l },
  title: { paddingVertical: SPACE.s },
});
