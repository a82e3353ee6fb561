import type { StyleProp, ViewStyle } from 'react-native';

export type MapPoint = { latitude: number; longitude: number };

/** A part of the map: its middle, and how many degrees of it are in sight. */
export type MapRegion = MapPoint & { latitudeDelta: number; longitudeDelta: number };

export type MapViewProps = {
  /** The map flies to it whenever it changes. */
  region?: MapRegion;
  /** Each move of the map. */
  onRegionChange?: (region: MapRegion) => void;
  /** A pin on the map itself. */
  marker?: MapPoint;
  /** The address of the tiles, for a map that has none of its own: with {z}, {x} and {y}. */
  tiles: string;
  /** Where the device is, for a map that doesn't know it by itself. */
  here?: MapPoint;
  /** Can't be moved. */
  isStill?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const MAX_MAP_ZOOM = 17;
export const MIN_MAP_ZOOM = 10;
