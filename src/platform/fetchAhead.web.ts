const idle = () =>
  new Promise((now) => ('requestIdleCallback' in window ? requestIdleCallback(now) : setTimeout(now, 200)));

/** Gets what will be asked for soon, one after the other, while there is nothing else to do. */
export async function fetchAhead(loads: (() => Promise<unknown>)[]) {
  for (const load of loads) {
    await idle();
    await load().catch(() => undefined);
  }
}
