import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { language } from '@/languages';
import type { MapPoint, MapViewProps } from '@/platform/ui/mapTypes';
import { config } from '@/services/config';
import { Touch } from '../buttons/Touch';
import { lazyComponent } from '../layout/lazyComponent';
import { Loading } from '../feedback/Loading';

const MapView = lazyComponent(
  async () => (await import('@/platform/ui/MapView')).MapView,
  () => <Loading />,
);

/** A lazily loaded map that fills its parent. */
export const MapArea = (props: Omit<MapViewProps, 'tiles'>) => (
  <MapView {...props} tiles={config.settings.mapTiles} />
);

/** The default zoom around a point, in degrees. */
export const DEFAULT_MAP_DELTA = { latitudeDelta: 0.025, longitudeDelta: 0.025 };

type Props = { point: MapPoint; onPress?: () => void; style?: StyleProp<ViewStyle> };

/** A small, non-interactive map with a marker. */
export function PlaceMap({ point, onPress, style }: Props) {
  return (
    <View style={[styles.box, style]}>
      <MapArea isStatic region={{ ...point, ...DEFAULT_MAP_DELTA }} marker={point} />
      {onPress && <Touch aria-label={language.adjustLoc} onPress={onPress} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ box: { height: 200, borderRadius: 10, overflow: 'hidden' } });
