// These functions run in the page, so they can use nothing from outside their own bodies.

/** Opens a feature's first screen and returns its time to content, excluding network time. */
export async function openFeature(name: string) {
  // By default the browser stops recording requests after a few hundred.
  performance.setResourceTimingBufferSize(100_000);
  // The screen before may still be drawing.
  await new Promise((settled) => setTimeout(settled, 1000));
  const began = performance.now();
  (globalThis as any).zemtak.NavigationService.navigate('DASHBOARD_NAVIGATOR', { screen: name });
  const isDone = () => {
    const screen = document.querySelector<HTMLElement>(`[data-testid="${name}"]:not([role])`);
    return screen?.offsetHeight && !screen.querySelector('[role=progressbar]');
  };
  while (!isDone() && performance.now() - began < 10_000) await new Promise(requestAnimationFrame);
  const ended = performance.now();
  let lastResponseEnd = began;
  let waited = 0;
  for (const { startTime, responseEnd, name: address } of performance.getEntriesByType(
    'resource',
  ) as PerformanceResourceTiming[]) {
    if (startTime < began || !address.includes('/api/')) continue;
    waited += Math.max(0, Math.min(responseEnd, ended) - Math.max(startTime, lastResponseEnd));
    lastResponseEnd = Math.max(lastResponseEnd, responseEnd);
  }
  return ended - began - waited;
}

/** Scrolls a list and reports the longest frame, and how many frames had blank rows or missing images. */
export async function scrollFast(duration: number) {
  const isRow = (y: number) => Boolean(document.elementFromPoint(195, y)?.closest('[role=button]'));
  const lacksPicture = (y: number) => {
    const row = document.elementFromPoint(195, y)?.closest('[role=button]');
    return [...(row?.querySelectorAll('img') ?? [])].some((image) => !image.complete);
  };
  const began = performance.now();
  let last = began;
  let worst = 0;
  let blank = 0;
  let bare = 0;
  let frames = 0;
  while (last - began < duration) {
    const now: number = await new Promise(requestAnimationFrame);
    await new Promise((painted) => setTimeout(painted));
    worst = Math.max(worst, now - last);
    last = now;
    frames++;
    // There is a gap of a few pixels between rows.
    if ([250, 400, 550, 700].some((y) => !isRow(y) && !isRow(y + 15))) blank++;
    if ([250, 400, 550, 700].some(lacksPicture)) bare++;
  }
  return { worst, blank, bare, frames };
}

/** Measures the time from the next key press until the row is painted. */
export function timeRow(name: string) {
  const look = (since: number, done: (ms: number) => void) => {
    if (document.querySelector(`[role=button][aria-label="${name}"]`))
      setTimeout(() => done(performance.now() - since));
    else requestAnimationFrame(() => look(since, done));
  };
  const waited = new Promise<number>((done) =>
    addEventListener('keydown', ({ timeStamp }) => look(timeStamp, done), { once: true, capture: true }),
  );
  Object.assign(globalThis, { waited });
}

/** Presses the first plus button: the median time that a press takes to render, and the worst frame of its save. */
export async function timePresses(count: number) {
  const plus = document.querySelector<HTMLElement>('[data-testid=increase]')!;
  const times: number[] = [];
  while (times.length < count) {
    await new Promise((settled) => setTimeout(settled, 100));
    const began = performance.now();
    plus.click();
    // React renders a click's updates in a microtask.
    await Promise.resolve();
    times.push(performance.now() - began);
  }
  const began: number = await new Promise(requestAnimationFrame);
  let last = began;
  let worst = 0;
  while (last - began < 3000) {
    const now: number = await new Promise(requestAnimationFrame);
    worst = Math.max(worst, now - last);
    last = now;
  }
  return { press: times.sort((a, b) => a - b)[Math.floor(count / 2)]!, worst };
}

/** Opens a screen, lets it settle and goes back. */
export async function openAndClose({
  navigator,
  name,
  params,
}: {
  navigator: string;
  name: string;
  params?: object;
}) {
  const { NavigationService } = (globalThis as any).zemtak;
  const before = NavigationService.getCurrentRoute().key;
  NavigationService.navigate(navigator, { screen: name, params });
  await new Promise((settled) => setTimeout(settled, 600));
  for (let tries = 0; NavigationService.getCurrentRoute().key !== before && tries < 5; tries++)
    NavigationService.goBack();
  await new Promise((settled) => setTimeout(settled, 600));
}
