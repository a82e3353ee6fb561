import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import * as Kit from '@/components/SharedComponents';
import { SPACE, TextStyles, WHITE1 } from '@/theme';

const tracked = { track_inventory: 1, stock_qty: 48, low_stock_alert: 5, hold_qty: 0 };
const voucher = {
  id: 1,
  title: 'Diskon Akhir Tahun untuk Pelanggan Setia Kopi Senja',
  factive_date: '1 Desember 2026',
  code: 'SENJA2026',
  discount_amount: 0,
  fdiscount_percent: '12,5%',
  no_expiry: 1 as const,
  usage: '17/100',
};
const menus = ['KIT_SCREEN', 'A', 'B', 'C', 'D', 'E', 'F', 'G'].map((route, index) => ({
  route,
  static_title: `${index + 1}. Kategori produk`,
  icon: { name: 'box' },
}));

export function StatesShown() {
  const [guide, setGuide] = useState<'links' | 'steps'>();
  const [shown, setShown] = useState('');
  return (
    <View style={styles.states}>
      <View style={styles.row}>
        <Kit.StockStatus product={tracked} />
        <Kit.StockStatus product={{ ...tracked, stock_qty: 5 }} />
        <Kit.StockStatus product={{ ...tracked, stock_qty: 12, hold_qty: 3 }} />
        <Kit.StockStatus product={{ ...tracked, has_variant: 1 }} />
        <Kit.StockStatus product={{ ...tracked, is_out_stock: 1 }} />
        <Kit.StockStatus product={{}} />
        <Kit.StockLabel text="1,250 kg" />
      </View>
      <Kit.CardVoucher item={voucher} />
      <Kit.GettingStarted />
      <Kit.InfoVerify />
      <View style={styles.row}>
        <Kit.SideButton title="ModalGuide" onPress={() => setGuide('links')} />
        <Kit.SideButton title="ModalGuide, steps" onPress={() => setGuide('steps')} />
      </View>
      <Kit.ModalGuide
        isVisible={guide !== undefined}
        steps={guide === 'steps'}
        onClose={() => setGuide(undefined)}
      />
      <View style={styles.room}>
        <Text style={TextStyles.regular}>{shown}</Text>
        <Kit.FloatMenu menus={menus} onSelect={({ static_title }) => setShown(static_title)} />
      </View>
      <View style={[styles.room, { height: 120 }]}>
        <Kit.CSATFloating />
      </View>
      <View style={[styles.room, { height: 160 }]}>
        <Kit.FloatButtonPlus menus={menus.slice(1, 3)} bottom={SPACE.l} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  states: { flex: 1, gap: SPACE.m },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s, alignItems: 'center' },
  room: { height: 360, padding: SPACE.m, borderRadius: 10, backgroundColor: WHITE1 },
});
