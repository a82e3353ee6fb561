import { StyleSheet, Text, View } from 'react-native';
import {
  EXPORT_INVENTORY_MOVEMENT_DETAIL_ACTION,
  GET_INVENTORY_MOVEMENT_DETAIL_ACTION,
  type SingleMovement,
} from '@/actions/ServiceFacade';
import {
  DocumentList,
  Figures,
  Icon,
  Shadowed,
  SideButton,
  Touch,
  useSingleFlight,
  usePagedList,
  useParams,
  useRights,
} from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { BLUE_DARK, GRAY_DARK, RED, RED_LIGHT, SPACE, TextStyles, WHITE1 } from '@/theme';
import { formatWithLocale } from '@/utils';
import { openerOf } from './sources';

export function InventoryMovementDetail() {
  const { product_id, product_variant_id, startDate, endDate } = useParams(
    'INVENTORY_NAVIGATOR',
    'INVENTORY_MOVEMENT_DETAIL_SCREEN',
  );
  const query = {
    start_date: startDate,
    end_date: endDate,
    product_id,
    product_variant_id: product_variant_id || undefined,
  };
  const list = usePagedList(GET_INVENTORY_MOVEMENT_DETAIL_ACTION, {
    query: { ...query, per_page: 10, page: 1 },
    reloadOnFocus: true,
  });
  const [save, isSaving] = useSingleFlight(() =>
    EXPORT_INVENTORY_MOVEMENT_DETAIL_ACTION(
      { type: 'xlsx', ...query },
      `Stock_Movement_Detail_by_date_${startDate}_${endDate}.xlsx`,
    ),
  );
  return (
    <DocumentList
      list={list}
      search={false}
      hasBottomBar={false}
      count={undefined}
      empty={language.emptyLists.movement}
      top={
        list.items.length > 0 ? (
          <View style={styles.top}>
            <Text style={[TextStyles.regularSmallGreyDark, styles.count]}>{counted(list.total, 'item')}</Text>
            <SideButton
              title={language.modGlobal.exportExcel}
              disabled={isSaving}
              onPress={() => void save()}
              textStyle={TextStyles.semiBold}
            />
          </View>
        ) : null
      }
    >
      {(movement) => <MovementCard movement={movement} />}
    </DocumentList>
  );
}

function MovementCard({ movement }: { movement: SingleMovement }) {
  const { modGlobal, modInventory } = language;
  const can = useRights();
  return (
    <Shadowed style={styles.card}>
      <Touch onPress={openerOf(movement, can)} pressedOpacity={0.8} style={styles.face}>
        <View style={styles.head}>
          <View style={styles.texts}>
            <Text numberOfLines={2} style={TextStyles.boldBlue}>
              {movement.ref_no || '-'}
            </Text>
            <Text numberOfLines={1} style={TextStyles.regularSmallGreyDark}>
              {movement.type}
            </Text>
          </View>
          <View>
            <Time icon="save" time={movement.fdate} />
            <Time icon="upload-cloud" time={movement.fcreated_time} />
          </View>
        </View>
        <Figures
          figures={[
            { label: modInventory.beginning, value: movement.beginning_qty, backgroundColor: WHITE1 },
            {
              label: modInventory.incomingSingular,
              value: movement.incoming_qty,
              color: BLUE_DARK,
              backgroundColor: '#EDF7E9',
            },
            {
              label: modInventory.outgoingSingular,
              value: movement.outgoing_qty,
              color: RED,
              backgroundColor: RED_LIGHT,
            },
            { label: modGlobal.balance, value: movement.balance_qty, backgroundColor: WHITE1 },
          ]}
        />
      </Touch>
    </Shadowed>
  );
}

/** A date without a time must not show as midnight. */
const timeText = (time?: string | null) =>
  time && formatWithLocale(time, time.includes(':') ? 'dd MMMM HH:mm' : 'dd MMMM');

const Time = ({ icon, time }: { icon: string; time?: string | null }) => (
  <View style={styles.time}>
    <Icon name={icon} size={12} color={GRAY_DARK} container={styles.clock} />
    <Text style={TextStyles.regularSmallGreyDark}>{timeText(time) || '-'}</Text>
  </View>
);

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', marginBottom: SPACE.m },
  count: { flex: 1 },
  card: { borderRadius: 10, marginBottom: 10 },
  face: { gap: SPACE.m, padding: SPACE.m, borderRadius: 10 },
  head: { flexDirection: 'row', gap: SPACE.m },
  texts: { flex: 1, gap: 2 },
  time: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  clock: { width: 16, height: 18 },
});
