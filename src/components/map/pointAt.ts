import type { MapPoint } from '@/platform/ui/mapTypes';

/** Parses a record's coordinates. Zero means that no location is set. */
export function pointAt(lat: unknown, lon: unknown): MapPoint | undefined {
  const latitude = Number.parseFloat(String(lat));
  const longitude = Number.parseFloat(String(lon));
  return latitude && longitude ? { latitude, longitude } : undefined;
}
