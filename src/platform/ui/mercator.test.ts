import { dragged, visibleRegion, toPoint, toSquare, viewOf, worldLength, zoomed } from './mercator';

const monas = { latitude: -6.1754, longitude: 106.8272 };
const size = { width: 400, height: 600 };
const view = viewOf({ ...monas, latitudeDelta: 0.025, longitudeDelta: 0.025 }, size);

/** The coordinate at a pixel offset from the centre. */
const placeAt = ({ x, y, zoom }: typeof view, right: number, down: number) =>
  toPoint({ x: x + right / worldLength(zoom), y: y + down / worldLength(zoom) });

test('a region that was shown is reported back', () => {
  const region = visibleRegion(view, size);
  expect(region.latitude).toBeCloseTo(monas.latitude, 8);
  expect(region.longitude).toBeCloseTo(monas.longitude, 8);
  expect(region.longitudeDelta).toBeCloseTo(0.025, 8);
  // The latitude span is the longitude span times the window's aspect ratio.
  expect(region.latitudeDelta).toBeCloseTo(0.025 * 1.5, 3);
  expect(toSquare({ latitude: 0, longitude: 0 })).toEqual({ x: 0.5, y: 0.5 });
});

test('a dragged map keeps the place under the finger, and so does a zoomed one', () => {
  const grabbed = placeAt(view, 50, -80);
  const after = placeAt(dragged(view, 30, 40), 80, -40);
  expect(after.latitude).toBeCloseTo(grabbed.latitude, 8);
  expect(after.longitude).toBeCloseTo(grabbed.longitude, 8);
  const nearer = zoomed(view, 1, 50, -80);
  expect(placeAt(nearer, 50, -80).latitude).toBeCloseTo(grabbed.latitude, 8);
  expect(placeAt(nearer, 50, -80).longitude).toBeCloseTo(grabbed.longitude, 8);
  expect(zoomed(view, 99).zoom).toBe(17);
  expect(zoomed(view, -99).zoom).toBe(10);
});
