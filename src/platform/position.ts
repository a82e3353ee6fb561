import * as Location from 'expo-location';
import type { MapPoint } from './mapShape';

/** Where the device is; an error when that can't be told, or may not. */
export async function currentPosition(): Promise<MapPoint> {
  const { granted } = await Location.requestForegroundPermissionsAsync();
  if (!granted) throw new Error('not permitted');
  const { coords } = await Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High });
  return { latitude: coords.latitude, longitude: coords.longitude };
}
