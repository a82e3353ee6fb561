import { StyleSheet, View } from 'react-native';
import { LineChart } from '@/components/SharedComponents';
import { GRAY_DARK, PRIMARY_COLOR, RED, SPACE } from '@/theme';

const days = (count: number) =>
  Array.from({ length: count }, (_, index) => `${String((index % 28) + 1).padStart(2, '0')}/03`);
const wave = (count: number, height: number, shift = 0) =>
  Array.from({ length: count }, (_, index) => Math.round(height * (2 + Math.sin(index * 1.7 + shift))));
const line = (data: number[], color: string) => ({ data, color: () => color, strokeWidth: 1 });

export const ChartsShown = () => (
  <View style={styles.charts}>
    <LineChart
      yAxisLabel="IDR "
      data={{
        labels: days(7),
        datasets: [line(wave(7, 1_250_000), PRIMARY_COLOR), line(wave(7, 900_000, 2), GRAY_DARK)],
      }}
    />
    <LineChart isValueMoney={false} data={{ labels: days(31), datasets: [line(wave(31, 12), RED)] }} />
    <LineChart yAxisLabel="IDR " data={{ labels: days(2), datasets: [line([0, 0], RED)] }} />
  </View>
);

const styles = StyleSheet.create({ charts: { flex: 1, gap: SPACE.m } });
