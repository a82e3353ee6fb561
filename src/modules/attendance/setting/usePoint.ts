import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  GET_GEO_ATTENDANCE_ACTION,
  GET_PLACE_DETAILS_ACTION,
  type PlaceSuggestion,
} from '@/actions/ServiceFacade';
import { NEARBY } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { MapPoint, MapRegion } from '@/platform/mapShape';
import { toast } from '@/state/overlays';

const AFTER_MOVE = 300;

/** About ten metres, in degrees: the map may settle a little beside where it was sent. */
const SAME = 1e-4;
const isSame = (a: MapPoint, b: MapPoint) =>
  Math.abs(a.latitude - b.latitude) < SAME && Math.abs(a.longitude - b.longitude) < SAME;

/** The middle of a map, and its address. Only the latest question about it counts. */
export function usePoint(initial?: MapRegion) {
  const [shown, setShown] = useState(initial);
  const [region, setRegion] = useState(initial);
  /** The place whose address is known or asked for. */
  const [known, setKnown] = useState<MapPoint>();
  const [here, setHere] = useState<MapPoint>();
  const [address, setAddress] = useState('');
  const [isLoading, setLoading] = useState(true);
  const question = useRef(0);

  /** Keeps the address that there was when none is found. */
  async function lookUp(point: MapPoint) {
    const mine = ++question.current;
    setKnown(point);
    setLoading(true);
    const { data } = await GET_GEO_ATTENDANCE_ACTION({ lat: point.latitude, lon: point.longitude }, false);
    if (mine !== question.current) return;
    setAddress(data.results?.[0]?.formatted_address ?? address);
    setLoading(false);
  }

  function fly(point: MapPoint) {
    const next = { ...NEARBY, ...point };
    setShown(next);
    setRegion(next);
  }

  async function pick({ description, place_id }: PlaceSuggestion) {
    const mine = ++question.current;
    setAddress(description);
    setLoading(true);
    const { data } = await GET_PLACE_DETAILS_ACTION(place_id);
    if (mine !== question.current) return;
    const { lat, lng } = data.geometry?.location ?? {};
    if (lat !== undefined && lng !== undefined) {
      const point = { latitude: lat, longitude: lng };
      setKnown(point);
      fly(point);
    }
    setLoading(false);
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

  /** Where the map lies by itself before anything was chosen is no answer. */
  function report(moved: MapRegion) {
    if (!region) setKnown(moved);
    setRegion(moved);
  }

  const hasMoved = region !== undefined && !(known && isSame(region, known));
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
    address,
    // The address of the place before does not belong to this one.
    isLoading: isLoading || hasMoved,
    report,
    pick,
    locate: () => void locate(),
  };
}
