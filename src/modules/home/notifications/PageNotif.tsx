import { Image } from 'expo-image';
import { useState } from 'react';
import { FlatList, RefreshControl, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  Button,
  Icon,
  EmptyOrError,
  SkletonView,
  useBackHandler,
  useMayOpen,
  useScreen,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { IMG_NO_NOTIFICATION, ORANGE_LIGHT, PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import { keyExtractor } from '@/utils';
import { toReport, type SubList } from './noticeKinds';
import { NoticeRow } from './NoticeRow';
import type { NotificationEntry } from './notices';

type Props = {
  onRefresh?: () => void;
  loading?: boolean;
  refresh?: boolean;
  failed?: boolean;
  data?: NotificationEntry[];
  /** The items behind the summary rows in `data`. */
  dataLow?: NotificationEntry[];
  dataOut?: NotificationEntry[];
  dataLowVariant?: NotificationEntry[];
  dataOutVariant?: NotificationEntry[];
};

export function PageNotif({ data = [], loading, failed, ...props }: Props) {
  const [open, setOpen] = useState<SubList>();
  const mayOpen = useMayOpen();
  const { sideMargin } = useScreen();
  const { bottom } = useSafeAreaInsets();

  useBackHandler(open !== undefined, () => setOpen(undefined));

  const behind = {
    lowProd: { label: language.modNotification.productLow, rows: props.dataLow },
    outProd: { label: language.modNotification.productOutOfStock, rows: props.dataOut },
    lowVariantProd: { label: language.lowVariantProduct, rows: props.dataLowVariant },
    outVariantProd: { label: language.outVariantProduct, rows: props.dataOutVariant },
  };
  const subList = open && behind[open];
  const rows = subList ? (subList.rows ?? []) : data;

  if (loading) return <Coming />;
  return (
    <View style={styles.page}>
      {subList && (
        <View style={[styles.bar, { paddingHorizontal: sideMargin }]}>
          <Icon name="arrow-left" size={20} label="back" onPress={() => setOpen(undefined)} />
          <Text style={TextStyles.semiBold}>
            {rows.length} {subList.label}
          </Text>
        </View>
      )}
      <FlatList
        key={open}
        data={rows}
        keyExtractor={keyExtractor}
        renderItem={({ item, index }) => <NoticeRow notice={item} index={index} onOpen={setOpen} />}
        refreshControl={<RefreshControl refreshing={Boolean(props.refresh)} onRefresh={props.onRefresh} />}
        ListEmptyComponent={
          failed ? <EmptyOrError text={language.loadFailed} onRetry={props.onRefresh} /> : <Nothing />
        }
        contentContainerStyle={[styles.list, { marginHorizontal: sideMargin }]}
      />
      {data.length > 0 && mayOpen('REPORT_SCREEN') && (
        <Button
          title={language.modNotification.stockRemainRep}
          iconBefore={{ name: 'pie-chart', color: PRIMARY_COLOR }}
          onPress={toReport('product-warning')}
          containerStyle={[styles.report, { marginBottom: SPACE.m + bottom }]}
          style={styles.reportFace}
          textStyle={TextStyles.semiBoldBlueDark}
        />
      )}
    </View>
  );
}

const Coming = () => (
  <View role="progressbar" style={styles.coming}>
    {[0, 1, 2].map((row) => (
      <SkletonView key={row} style={styles.block} />
    ))}
  </View>
);

const Nothing = () => (
  <View style={styles.nothing}>
    <Image source={IMG_NO_NOTIFICATION} contentFit="contain" style={styles.picture} />
    <Text style={TextStyles.regularGreyDark}>{language.modNotification.noNotifYet}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  bar: { minHeight: 44, flexDirection: 'row', alignItems: 'center', backgroundColor: ORANGE_LIGHT },
  list: { flexGrow: 1 },
  report: { alignSelf: 'center', marginTop: SPACE.m },
  reportFace: {
    borderRadius: 20,
    borderWidth: 1,
    borderColor: PRIMARY_COLOR,
    backgroundColor: WHITE,
    paddingRight: SPACE.l,
  },
  coming: { padding: SPACE.l, gap: SPACE.m },
  block: { height: 56, borderRadius: 10 },
  nothing: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SPACE.l, padding: SPACE.l },
  picture: { width: 300, height: 192 },
});
