import { StyleSheet, Text, View } from 'react-native';
import type { DashboardData, DashboardOrder } from '@/actions/ServiceFacade';
import { FigureCard, LoadedFigures, type LoadedRecord } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { GRAY1, GRAY_DARK, GREEN2, PRIMARY_COLOR, RED, SPACE, TextStyles } from '@/theme';

/** Border colour per status, with a text colour of the same hue that is readable on white. */
const WAITING = { borderColor: GRAY_DARK, color: GRAY_DARK };
const ON_ITS_WAY = { borderColor: '#40C4FF', color: PRIMARY_COLOR };
const LOOKS: Record<string, typeof WAITING> = {
  A: ON_ITS_WAY,
  S: ON_ITS_WAY,
  T: ON_ITS_WAY,
  Z: { borderColor: '#A1F176', color: GREEN2 },
  X: { borderColor: RED, color: RED },
};

export function CardRecentOrder({ data }: { data: LoadedRecord<DashboardData> }) {
  const orders = data.data?.recent_orders?.data ?? [];
  return (
    <FigureCard title={language.modGlobal.recentOrder}>
      <LoadedFigures from={data} hasNone={orders.length === 0}>
        <View>
          {orders.map((order, index) => (
            <Order key={order.order_no} order={order} isFirst={index === 0} />
          ))}
        </View>
      </LoadedFigures>
    </FigureCard>
  );
}

function Order({ order, isFirst }: { order: DashboardOrder; isFirst: boolean }) {
  const { borderColor, color } = LOOKS[order.status] ?? WAITING;
  return (
    <View style={[styles.row, !isFirst && styles.next]}>
      <View style={styles.texts}>
        <Text style={TextStyles.semiBold}>{order.order_no}</Text>
        <Text style={TextStyles.regularSmallGrey}>
          {order.order_date} • {counted(order.items_qty, 'item')} • {order.ftotal_amount}
        </Text>
      </View>
      <View style={[styles.status, { borderColor }]}>
        <Text style={[TextStyles.smallSemiBold, { color }]}>{order.status_desc}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingVertical: 10 },
  next: { borderTopWidth: 1, borderTopColor: GRAY1 },
  texts: { flex: 1, gap: 2 },
  status: { borderWidth: 1, borderRadius: 5, paddingHorizontal: SPACE.s, paddingVertical: 2 },
});
