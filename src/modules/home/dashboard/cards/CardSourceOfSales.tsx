import { StyleSheet, Text, View } from 'react-native';
import type { DashboardData } from '@/actions/ServiceFacade';
import { FigureCard, type LoadedRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { StoreRecord } from '@/state/records';
import { SPACE, TextStyles, WHITE } from '@/theme';
import { toMoney } from '@/utils';
import { capitalised, percentShares } from '../series';

type Props = { store: Partial<StoreRecord>; dataC: LoadedRecord<DashboardData> };

export function CardSourceOfSales({ store, dataC }: Props) {
  const sources = dataC.data?.revenue_groupings;
  const data = sources?.data ?? [];
  const colors = sources?.colors ?? [];
  if (data.length === 0) return null;
  const parts = percentShares(data.map(({ value }) => value));
  return (
    <FigureCard title={language.modDashboard.salesSource} icon={{ name: 'cart-outline', source: 'ii' }}>
      <View style={styles.bar}>
        {parts.map((share, index) => (
          <View
            key={index}
            style={[
              styles.part,
              index > 0 && styles.next,
              {
                width: `${0.94 * (share + 4)}%`,
                backgroundColor: colors[index],
                zIndex: parts.length - index,
              },
            ]}
          />
        ))}
      </View>
      <View style={styles.sources}>
        {data.map(({ label, value }, index) => (
          <View key={index} style={styles.source}>
            <View style={[styles.dot, { backgroundColor: colors[index] }]} />
            <View style={styles.texts}>
              <Text style={TextStyles.regular}>
                {capitalised(label ?? '')} ({parts[index]!.toFixed(2)}%)
              </Text>
              <Text style={TextStyles.semiBold}>
                {store.currency_id} {toMoney(value, 0)}
              </Text>
            </View>
          </View>
        ))}
      </View>
    </FigureCard>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'center' },
  // Shrinks, because many small segments would overflow the row.
  part: { height: 10, flexShrink: 1, borderRadius: 100, borderWidth: 1, borderColor: WHITE },
  next: { marginLeft: -8 },
  sources: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SPACE.m },
  source: { width: '50%', flexDirection: 'row', gap: 10, paddingRight: SPACE.s },
  dot: { width: 16, height: 16, borderRadius: 8, marginTop: 2 },
  texts: { flex: 1 },
});
