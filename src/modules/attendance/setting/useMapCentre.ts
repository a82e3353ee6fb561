import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  GET_GEO_ATTENDANCE_ACTION,
  GET_PLACE_DETAILS_ACTION,
  type PlaceSuggestion,
} from '@/actions/ServiceFacade';
import { DEFAULT_MAP_DELTA } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { MapPoint, MapRegion } from '@/platform/ui/mapTypes';
import { toast } from '@/state/overlays';

const AFTER_MOVE = 300;

/** About ten metres, in degrees: the map may settle slightly off the requested point. */
const SAME = 1e-4;
const isSame = (a: MapPoint, b: MapPoint) =>
  Math.abs(a.latitude - b.latitude) < SAME && Math.abs(a.longitude - b.longitude) < SAME;

/** The address lookup for `point`; a picked `suggestion` is kept for a retry. */
type Lookup = {
  phase: 'loading' | 'ready' | 'failed';
  point?: MapPoint;
  address?: string;
  suggestion?: PlaceSuggestion;
};

/** A map's centre and its address. The phase is "ready" only while the address matches the centre. */
export function useMapCentre(initial?: MapRegion) {
  const [shown, setShown] = useState(initial);
  const [region, setRegion] = useState(initial);
  const [here, setHere] = useState<MapPoint>();
  const [lookup, setLookup] = useState<Lookup>({ phase: 'loading' });
  const latestRequest = useRef(0);

  async function lookUp(point: MapPoint) {
    latestRequest.current += 1;
    const request = latestRequest.current;
    setLookup({ phase: 'loading', point });
    const { data } = await GET_GEO_ATTENDANCE_ACTION({ lat: point.latitude, lon: point.longitude }, false);
    if (request !== latestRequest.current) return;
    const address = data?.results?.[0]?.formatted_address;
    setLookup({ phase: address ? 'ready' : 'failed', point, address });
  }

  function fly(point: MapPoint) {
    const next = { ...DEFAULT_MAP_DELTA, ...point };
    setShown(next);
    setRegion(next);
  }

  async function pick(suggestion: PlaceSuggestion) {
    latestRequest.current += 1;
    const request = latestRequest.current;
    setLookup({ phase: 'loading', point: region });
    const { data } = await GET_PLACE_DETAILS_ACTION(suggestion.place_id);
    if (request !== latestRequest.current) return;
    const { lat, lng } = data.geometry?.location ?? {};
    if (lat == null || lng == null) return setLookup({ phase: 'failed', point: region, suggestion });
    const point = { latitude: lat, longitude: lng };
    setLookup({ phase: 'ready', point, address: suggestion.description });
    fly(point);
  }

  async function locate() {
    try {
      const { currentPosition } = await import('@/platform/position');
      const point = await currentPosition();
      setHere(point);
      fly(point);
      void lookUp(point);
    } catch {
      toast.error(language.err_detect_location, 3000);
    }
  }

  function retry() {
    if (lookup.suggestion) void pick(lookup.suggestion);
    else if (region) void lookUp(region);
  }

  function report(moved: MapRegion) {
    // The map's default centre is not the user's choice, so it is not looked up.
    if (!region) setLookup({ ...lookup, point: moved });
    setRegion(moved);
  }

  const hasMoved = region !== undefined && !(lookup.point && isSame(region, lookup.point));
  const settle = useEffectEvent(() => {
    if (hasMoved) void lookUp(region);
  });
  useEffect(() => {
    const timer = setTimeout(() => settle(), AFTER_MOVE);
    return () => clearTimeout(timer);
  }, [region]);

  return {
    shown,
    region,
    here,
    address: lookup.address ?? '',
    phase: hasMoved ? 'loading' : lookup.phase,
    report,
    pick,
    retry,
    locate: () => void locate(),
  };
}
