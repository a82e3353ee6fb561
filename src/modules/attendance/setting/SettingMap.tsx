import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GET_PLACE_AUTOCOMPLETE_ACTION, type PlaceSuggestion } from '@/actions/ServiceFacade';
import {
  ButtonSheet,
  FindField,
  Icon,
  MapArea,
  SkletonView,
  TEXT_HIT_SLOP,
  Touch,
  useParams,
  useScreen,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { StatusBar } from '@/platform/ui/StatusBar';
import { PRIMARY_COLOR, RED, SHADOW, SPACE, TextStyles, WHITE } from '@/theme';
import { useMapCentre } from './useMapCentre';

const findPlaces = async ({ search }: { search?: unknown }) => {
  const { status, data } = await GET_PLACE_AUTOCOMPLETE_ACTION(
    search ? { address: String(search) } : {},
    false,
  );
  return { status, data: data?.predictions ?? [], meta: {}, summary: {} };
};

export function SettingMap() {
  const { initialRegion, onSelectLocation } = useParams('STAFF_NAVIGATOR', 'DETAIL_SETTING_MAP_SCREEN');
  const { goBack } = useStack('STAFF_NAVIGATOR');
  const { top } = useSafeAreaInsets();
  const { sideMargin } = useScreen();
  const point = useMapCentre(initialRegion);
  const start = useEffectEvent(() => {
    if (!initialRegion) point.locate();
  });
  useEffect(() => start(), []);

  function use() {
    if (point.region) onSelectLocation(point.region, point.address);
    goBack();
  }

  return (
    <View style={styles.page}>
      <StatusBar style="dark" />
      <View style={styles.map}>
        <MapArea region={point.shown} here={point.here} onRegionChange={point.report} />
        <Icon
          name="map-marker"
          source="mci"
          size={PIN}
          color={RED}
          container={[styles.pin, { width: PIN, height: PIN }]}
        />
        <View
          style={[
            styles.top,
            { top: top + SPACE.m, left: SPACE.m + sideMargin, right: SPACE.m + sideMargin },
          ]}
        >
          <Icon name="arrow-left" size={24} label="back" onPress={goBack} container={styles.button} />
          <View style={styles.search}>
            <FindField<PlaceSuggestion>
              placeholder="Cari alamat"
              searchOnMount={false}
              read={findPlaces}
              debounceMs={350}
              textOf={({ description }) => description}
              onPick={(place) => place && void point.pick(place)}
            />
          </View>
        </View>
        <Icon
          name="my-location"
          source="mi"
          size={24}
          color={PRIMARY_COLOR}
          label="my_position"
          onPress={point.locate}
          container={[styles.button, styles.here]}
        />
      </View>
      <View style={[styles.panel, { paddingHorizontal: SPACE.l + sideMargin }]}>
        {point.phase === 'loading' && <SkletonView style={styles.waiting} />}
        {point.phase === 'ready' && (
          <Text numberOfLines={3} style={TextStyles.semiBold}>
            {point.address}
          </Text>
        )}
        {point.phase === 'failed' && (
          <View style={styles.failure}>
            <Text style={[TextStyles.regularRed, styles.reason]}>{language.modAttend.lookupFailed}</Text>
            <Touch hitSlop={TEXT_HIT_SLOP} onPress={point.retry}>
              <Text style={TextStyles.bold1Blue}>{language.tryAgain}</Text>
            </Touch>
          </View>
        )}
      </View>
      <ButtonSheet title={language.use} disabled={point.phase !== 'ready'} onPress={use} />
    </View>
  );
}

const PIN = 44;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  map: { flex: 1 },
  pin: {
    position: 'absolute',
    left: '50%',
    top: '50%',
    marginLeft: -PIN / 2,
    // Puts the tip of the pin on the map's centre.
    marginTop: -PIN * 0.92,
    pointerEvents: 'none',
  },
  top: { position: 'absolute', flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  search: { flex: 1, borderRadius: 5, backgroundColor: WHITE, ...SHADOW.raised },
  button: { width: 44, height: 44, borderRadius: 22, backgroundColor: WHITE, ...SHADOW.raised },
  here: { position: 'absolute', right: SPACE.m, bottom: SPACE.m },
  panel: { minHeight: 64, justifyContent: 'center', paddingTop: SPACE.m },
  failure: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  reason: { flex: 1 },
  waiting: { height: 20, borderRadius: 5 },
});
