import { StyleSheet, Text, View } from 'react-native';
import type { DashboardData, GroupSales } from '@/actions/ServiceFacade';
import { FigureCard, LoadedFigures, type LoadedRecord } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { BLACK, GRAY3, TextStyles } from '@/theme';
import { readNumber } from '@/utils';
import { capitalised } from '../series';

const GROUPS = 5;
const ITEMS = 10;

export function CardGroupProduct({ dataC }: { dataC: LoadedRecord<DashboardData> }) {
  const { sales_item_groupings: groups, sales_items_pergroup: details = [] } = dataC.data ?? {};
  return (
    <>
      <FigureCard title={language.modDashboard.topGroupProduct}>
        <LoadedFigures from={dataC} hasNone={!groups?.data}>
          {groups?.data?.slice(0, GROUPS).map(({ label, value, colors }, index) => (
            <Sold
              key={index}
              name={label}
              count={value}
              total={groups.total_sales_items_groupings}
              color={colors}
            />
          ))}
        </LoadedFigures>
      </FigureCard>
      {details.slice(0, GROUPS).map((group, index) => (
        <Group key={index} group={group} />
      ))}
    </>
  );
}

function Group({ group }: { group: GroupSales }) {
  const { name, total_sales_items_pergroup: total, colors } = group;
  const data = group.data ?? [];
  const best = [...data].sort((a, b) => readNumber(b.total_qty) - readNumber(a.total_qty)).slice(0, ITEMS);
  const isCut = data.length > ITEMS;
  return (
    <FigureCard title={name}>
      <Text style={[TextStyles.smallSemiBoldGreyDark, styles.count]}>
        {isCut && `${ITEMS} ${language.countOf} `}
        {data.length} Item ({counted(total ?? 0, 'product')})
      </Text>
      {best.map((item, index) => (
        <Sold key={index} name={item.name} count={item.total_qty} total={total} color={colors} />
      ))}
    </FigureCard>
  );
}

type SoldProps = {
  name?: string | null;
  count?: number | string | null;
  total?: number | string | null;
  color?: string | null;
};

const Sold = ({ name, count, total, color }: SoldProps) => (
  <View>
    <View style={styles.row}>
      <Text style={[TextStyles.regular, styles.name]}>{capitalised(name ?? '')}</Text>
      <Text style={[TextStyles.semiBold, styles.number]}>{counted(readNumber(count), 'product')}</Text>
    </View>
    <ProgressBar value={readNumber(count) / (readNumber(total) || Infinity)} color={color ?? BLACK} />
  </View>
);

const ProgressBar = ({ value, color }: { value: number; color: string }) => (
  <View style={styles.track}>
    <View style={[styles.bar, { width: `${value * 100}%`, backgroundColor: color }]} />
  </View>
);

const styles = StyleSheet.create({
  count: { marginTop: -8 },
  row: { flexDirection: 'row' },
  name: { width: '60%' },
  number: { width: '40%', textAlign: 'right' },
  track: { height: 8, marginTop: 5, borderRadius: 8, backgroundColor: GRAY3, overflow: 'hidden' },
  bar: { height: 8 },
});
