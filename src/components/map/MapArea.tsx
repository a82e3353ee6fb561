import { lazy, Suspense } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { language } from '@/languages';
import type { MapPoint, MapViewProps } from '@/platform/mapShape';
import { config } from '@/services/config';
import { Touch } from '../buttons/Touch';
import { Loading } from '../views/Loading';

const MapView = lazy(() => import('@/platform/MapView').then((file) => ({ default: file.MapView })));

/** A map as large as the room that it is given. */
export const MapArea = (props: Omit<MapViewProps, 'tiles'>) => (
  <Suspense fallback={<Loading />}>
    <MapView {...props} tiles={config.settings.mapTiles} />
  </Suspense>
);

/** How much of the map shows around a place, in degrees. */
export const NEARBY = { latitudeDelta: 0.025, longitudeDelta: 0.025 };

type Props = { point: MapPoint; onPress?: () => void; style?: StyleProp<ViewStyle> };

/** A place on a small map that stands still; a press can lead to the picker. */
export function PlaceMap({ point, onPress, style }: Props) {
  return (
    <View style={[styles.box, style]}>
      <MapArea isStill region={{ ...point, ...NEARBY }} marker={point} />
      {onPress && <Touch aria-label={language.adjustLoc} onPress={onPress} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ box: { height: 200, borderRadius: 10, overflow: 'hidden' } });
