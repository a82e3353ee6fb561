import { JAKARTA, type MapRegion } from '@/platform/ui/mapTypes';

/** The reported region, or undefined if the map has not moved from where it started. */
export function movedRegion(initial: MapRegion = JAKARTA, reported?: MapRegion) {
  if (!reported) return undefined;
  // About a pixel: the map settles slightly off the requested point, by more the larger its span is.
  const same = reported.latitudeDelta / 1000;
  const isSame =
    Math.abs(initial.latitude - reported.latitude) < same &&
    Math.abs(initial.longitude - reported.longitude) < same;
  return isSame ? undefined : reported;
}
