import { MAX_MAP_ZOOM, type MapPoint } from './mapTypes';
import { TILE, toSquare, worldLength, type Size, type View } from './mercator';

type Shown = { view: View; size: Size };

/** Renders only the tiles in the viewport. */
export function MapTiles({ view, size, tiles }: Shown & { tiles: string }) {
  const zoom = Math.min(MAX_MAP_ZOOM, Math.round(view.zoom));
  const length = TILE * 2 ** (view.zoom - zoom);
  const left = view.x * worldLength(view.zoom) - size.width / 2;
  const top = view.y * worldLength(view.zoom) - size.height / 2;
  const inSight = (from: number, across: number) => {
    const first = Math.floor(from / length);
    return Array.from(
      { length: Math.floor((from + across) / length) - first + 1 },
      (_, place) => first + place,
    );
  };
  return inSight(left, size.width).flatMap((x) =>
    inSight(top, size.height).map((y) => (
      <img
        key={`${zoom}/${x}/${y}`}
        alt=""
        draggable={false}
        src={tiles.replace('{z}', String(zoom)).replace('{x}', String(x)).replace('{y}', String(y))}
        style={{
          position: 'absolute',
          left: x * length - left,
          top: y * length - top,
          // Overlap slightly, or seams show between tiles of a fractional size.
          width: length + 0.6,
          height: length + 0.6,
          pointerEvents: 'none',
        }}
      />
    )),
  );
}

const looks = {
  here: {
    width: 14,
    height: 14,
    borderRadius: 10,
    border: '3px solid #FFFFFF',
    background: '#0078CE',
    boxShadow: '0 1px 4px rgba(39, 39, 39, 0.4)',
    transform: 'translate(-50%, -50%)',
  },
  marker: {
    width: 22,
    height: 22,
    borderRadius: '50% 50% 50% 0',
    background: 'radial-gradient(circle, #FFFFFF 0 4px, #F44336 5px)',
    boxShadow: '0 1px 4px rgba(39, 39, 39, 0.4)',
    transform: 'translate(-50%, -125%) rotate(-45deg)',
  },
};

/** A marker anchored to a coordinate. */
export function Spot({ point, view, size, kind }: Shown & { point: MapPoint; kind: keyof typeof looks }) {
  const { x, y } = toSquare(point);
  const length = worldLength(view.zoom);
  return (
    <div
      style={{
        position: 'absolute',
        left: (x - view.x) * length + size.width / 2,
        top: (y - view.y) * length + size.height / 2,
        pointerEvents: 'none',
        ...looks[kind],
      }}
    />
  );
}
