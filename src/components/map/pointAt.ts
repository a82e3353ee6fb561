import type { MapPoint } from '@/platform/mapShape';

/** A place as records hold it; zeros stand for one that has not been put on the map. */
export function pointAt(lat: unknown, lon: unknown): MapPoint | undefined {
  const latitude = Number.parseFloat(String(lat));
  const longitude = Number.parseFloat(String(lon));
  return latitude && longitude ? { latitude, longitude } : undefined;
}
