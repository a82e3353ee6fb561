import { useEffect, useEffectEvent, useRef, useState, type PointerEvent } from 'react';
import { StyleSheet } from 'react-native';
import { MapTiles, Spot } from './MapTiles.web';
import { JAKARTA, type MapViewProps } from './mapTypes';
import { dragged, visibleRegion, viewOf, zoomed, type Size, type View } from './mercator';

const FLIGHT = 500;
const KEYS: Record<string, [number, number]> = {
  ArrowLeft: [60, 0],
  ArrowRight: [-60, 0],
  ArrowUp: [0, 60],
  ArrowDown: [0, -60],
};

type Place = { x: number; y: number };
const middle = (all: Place[]) => ({
  x: all.reduce((sum, { x }) => sum + x, 0) / all.length,
  y: all.reduce((sum, { y }) => sum + y, 0) / all.length,
});
const spread = ([a, b]: Place[]) => (a && b ? Math.hypot(a.x - b.x, a.y - b.y) : 1);

/** A tile map with drag, pinch, wheel and keyboard controls. */
export function MapView({ region, onRegionChange, marker, here, isStatic, tiles, style }: MapViewProps) {
  const box = useRef<HTMLDivElement>(null);
  const latest = useRef<View>(undefined);
  const fingers = useRef(new Map<number, Place>());
  const [size, setSize] = useState<Size>();
  const [view, setView] = useState<View>();

  function show(next: View) {
    latest.current = next;
    setView(next);
    if (size) onRegionChange?.(visibleRegion(next, size));
  }
  const change = (edit: (view: View) => View) => latest.current && show(edit(latest.current));

  useEffect(() => {
    const measure = new ResizeObserver(([entry]) => entry && setSize(entry.contentRect));
    if (box.current) measure.observe(box.current);
    return () => measure.disconnect();
  }, []);

  const fly = useEffectEvent(show);
  useEffect(() => {
    if (!size?.width) return undefined;
    const from = latest.current;
    const to = viewOf(region ?? JAKARTA, size);
    const start = performance.now();
    let frame = requestAnimationFrame(function step(time) {
      const part = from ? Math.min(1, Math.max(0, time - start) / FLIGHT) : 1;
      const at = (key: keyof View) =>
        from ? from[key] + (to[key] - from[key]) * (1 - (1 - part) ** 3) : to[key];
      fly({ x: at('x'), y: at('y'), zoom: at('zoom') });
      if (part < 1) frame = requestAnimationFrame(step);
    });
    return () => cancelAnimationFrame(frame);
  }, [region, size]);

  /** Pixel offset from the centre of the map. */
  function offset(place: Place) {
    const { left = 0, top = 0, width = 0, height = 0 } = box.current?.getBoundingClientRect() ?? {};
    return [place.x - left - width / 2, place.y - top - height / 2] as const;
  }

  function drag(event: PointerEvent) {
    if (!fingers.current.has(event.pointerId)) return;
    const before = [...fingers.current.values()];
    fingers.current.set(event.pointerId, { x: event.clientX, y: event.clientY });
    const after = [...fingers.current.values()];
    const [from, to] = [middle(before), middle(after)];
    const nearer = after.length > 1 ? Math.log2(spread(after) / spread(before)) : 0;
    change((now) => zoomed(dragged(now, to.x - from.x, to.y - from.y), nearer, ...offset(to)));
  }

  const lift = ({ pointerId }: PointerEvent) => fingers.current.delete(pointerId);

  const moves = {
    role: 'application',
    tabIndex: 0,
    onPointerDown: (event: PointerEvent<HTMLDivElement>) => {
      event.currentTarget.setPointerCapture(event.pointerId);
      fingers.current.set(event.pointerId, { x: event.clientX, y: event.clientY });
    },
    onPointerMove: drag,
    onPointerUp: lift,
    onPointerCancel: lift,
    onWheel: (event: React.WheelEvent) =>
      change((now) => zoomed(now, -event.deltaY / 300, ...offset({ x: event.clientX, y: event.clientY }))),
    onDoubleClick: (event: React.MouseEvent) =>
      change((now) => zoomed(now, 1, ...offset({ x: event.clientX, y: event.clientY }))),
    onKeyDown: ({ key }: React.KeyboardEvent) => {
      const way = KEYS[key];
      if (way) change((now) => dragged(now, ...way));
      if (key === '+' || key === '-') change((now) => zoomed(now, key === '+' ? 1 : -1));
    },
  };

  return (
    <div
      ref={box}
      {...(!isStatic && moves)}
      style={{
        position: 'relative',
        flex: 1,
        overflow: 'hidden',
        touchAction: 'none',
        userSelect: 'none',
        cursor: isStatic ? undefined : 'grab',
        background: '#E0E0E0',
        ...(StyleSheet.flatten(style) as object),
      }}
    >
      {view && size && (
        <>
          <MapTiles view={view} size={size} tiles={tiles} />
          {here && <Spot point={here} view={view} size={size} kind="here" />}
          {marker && <Spot point={marker} view={view} size={size} kind="marker" />}
        </>
      )}
    </div>
  );
}
