import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  POST_GRAB_FOOD_REQ_UPDATE_ACTION,
  type GrabFoodLogRecord,
  type GrabFoodStoreRecord,
} from '@/actions/ServiceFacade';
import {
  Icon,
  SaveButton,
  Shadowed,
  Touch,
  useSingleFlight,
  useScreen,
  type PagedList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { SHADOW, SPACE, TextStyles, WHITE } from '@/theme';
import { useCanEditFoodDelivery } from '../shared/useCanEditFoodDelivery';
import { UpdateHistory } from './UpdateHistory';

type Props = { store: GrabFoodStoreRecord; logs: PagedList<GrabFoodLogRecord> };

/** Customers see changes only after the menu has been pushed to GrabFood. */
export function PushPanel({ store, logs }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { sideMargin } = useScreen();
  const mayChange = useCanEditFoodDelivery();
  const [open, setOpen] = useState<'menu' | 'history'>();
  const [push, isPushing] = useSingleFlight(() =>
    POST_GRAB_FOOD_REQ_UPDATE_ACTION({ store_grabfood_id: store.id }),
  );
  const { lastUpdBy, noItemAvail, updateToGrab, grabHistory } = language.modMarketplace;
  const last = logs.items[0];
  const without = { loading: ' ', failed: language.loadFailed, ready: noItemAvail }[logs.phase];
  const line = (
    <Text numberOfLines={2} style={TextStyles.regularSmallGreyDark}>
      {last ? `${lastUpdBy[0]}${last.faction_time}${lastUpdBy[1]}${last.user_name ?? '-'}` : without}
    </Text>
  );
  return (
    <View style={[styles.panel, { paddingBottom: 12 + bottom, paddingHorizontal: SPACE.l + sideMargin }]}>
      {mayChange && line}
      <View style={styles.row}>
        {mayChange ? (
          <SaveButton
            title={updateToGrab}
            disabled={isPushing}
            onPress={push}
            containerStyle={styles.button}
          />
        ) : (
          <View style={styles.line}>{line}</View>
        )}
        <Icon
          name="more-vertical"
          size={22}
          label="modGlobal.more"
          onPress={() => setOpen(open ? undefined : 'menu')}
          container={styles.more}
        />
      </View>
      {open === 'menu' && (
        <Shadowed style={[styles.menu, { right: SPACE.l + sideMargin }]}>
          <Touch onPress={() => setOpen('history')} style={styles.entry}>
            <Icon name="clock" container={styles.clock} />
            <Text style={TextStyles.semiBold}>{grabHistory}</Text>
          </Touch>
        </Shadowed>
      )}
      <UpdateHistory isVisible={open === 'history'} onClose={() => setOpen(undefined)} logs={logs} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: SPACE.s, paddingTop: SPACE.s, backgroundColor: WHITE, ...SHADOW.upward },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  line: { flex: 1 },
  button: { flex: 1, height: 44 },
  more: { height: 44, marginRight: -SPACE.s },
  menu: { position: 'absolute', bottom: '100%', marginBottom: SPACE.s, borderRadius: 10, ...SHADOW.raised },
  entry: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    paddingHorizontal: SPACE.l,
  },
  clock: { width: 24 },
});
