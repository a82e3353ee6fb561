import type { MapRegion } from '@/platform/ui/mapTypes';

/** About ten centimetres, in degrees. */
const SAME = 1e-6;

/** The reported region, or undefined if the map has not moved from the initial one. */
export function movedRegion(initial: MapRegion | undefined, reported: MapRegion | undefined) {
  const isSame =
    initial &&
    reported &&
    Math.abs(initial.latitude - reported.latitude) < SAME &&
    Math.abs(initial.longitude - reported.longitude) < SAME;
  return isSame ? undefined : reported;
}
