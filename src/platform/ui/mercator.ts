import { MIN_MAP_ZOOM, MAX_MAP_ZOOM, type MapPoint, type MapRegion } from './mapTypes';

/** Side length of a tile, in pixels. */
export const TILE = 256;

/** The viewport: its centre in Web Mercator coordinates from 0 to 1, and its zoom level. */
export type View = { x: number; y: number; zoom: number };

export type Size = { width: number; height: number };

export const clampZoom = (zoom: number) => Math.min(MAX_MAP_ZOOM, Math.max(MIN_MAP_ZOOM, zoom));

export const toSquare = ({ latitude, longitude }: MapPoint) => {
  const sine = Math.sin((latitude * Math.PI) / 180);
  return { x: longitude / 360 + 0.5, y: 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI) };
};

export const toPoint = ({ x, y }: { x: number; y: number }): MapPoint => ({
  latitude: (Math.atan(Math.sinh(Math.PI * (1 - 2 * y))) * 180) / Math.PI,
  longitude: (x - 0.5) * 360,
});

/** Width of the whole world, in pixels. */
export const worldLength = (zoom: number) => TILE * 2 ** zoom;

export const viewOf = (region: MapRegion, { width }: Size): View => ({
  ...toSquare(region),
  zoom: clampZoom(Math.log2((width * 360) / (region.longitudeDelta * TILE))),
});

export function visibleRegion(view: View, { width, height }: Size): MapRegion {
  const length = worldLength(view.zoom);
  const top = toPoint({ x: view.x, y: view.y - height / 2 / length });
  const bottom = toPoint({ x: view.x, y: view.y + height / 2 / length });
  return {
    ...toPoint(view),
    latitudeDelta: top.latitude - bottom.latitude,
    longitudeDelta: (width / length) * 360,
  };
}

/** Pans by a pixel offset. */
export const dragged = (view: View, right: number, down: number): View => ({
  ...view,
  x: view.x - right / worldLength(view.zoom),
  y: Math.min(1, Math.max(0, view.y - down / worldLength(view.zoom))),
});

/** Zooms around the point at the given pixel offset from the centre. */
export function zoomed(view: View, by: number, right = 0, down = 0): View {
  const zoom = clampZoom(view.zoom + by);
  const change = 1 / worldLength(view.zoom) - 1 / worldLength(zoom);
  return { x: view.x + right * change, y: view.y + down * change, zoom };
}
