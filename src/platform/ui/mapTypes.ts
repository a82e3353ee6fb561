import type { StyleProp, ViewStyle } from 'react-native';

export type MapPoint = { latitude: number; longitude: number };

/** The centre and the visible span, in degrees. */
export type MapRegion = MapPoint & { latitudeDelta: number; longitudeDelta: number };

export type MapViewProps = {
  /** The map animates to it whenever it changes. */
  region?: MapRegion;
  onRegionChange?: (region: MapRegion) => void;
  marker?: MapPoint;
  /** Tile URL template with {z}, {x} and {y}. Browser only. */
  tiles: string;
  /** The user's position. Browser only: the native map finds it itself. */
  here?: MapPoint;
  /** Disables panning and zooming. */
  isStatic?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Shown until there is a region. */
export const JAKARTA: MapRegion = {
  latitude: -6.2,
  longitude: 106.8166,
  latitudeDelta: 0.3,
  longitudeDelta: 0.3,
};

export const MAX_MAP_ZOOM = 17;
export const MIN_MAP_ZOOM = 10;
