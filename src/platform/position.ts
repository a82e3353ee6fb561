import * as Location from 'expo-location';
import type { MapPoint } from './ui/mapTypes';

/** Rejects if the permission is denied or the position is unavailable. */
export async function currentPosition(): Promise<MapPoint> {
  const { granted } = await Location.requestForegroundPermissionsAsync();
  if (!granted) throw new Error('not permitted');
  const { coords } = await Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High });
  return { latitude: coords.latitude, longitude: coords.longitude };
}
