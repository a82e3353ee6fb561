import type { Browser } from '@playwright/test';
import { phone } from '../../e2e/sizes';

/** `bytes` are those of the scripts that the page names; `allBytes` also of the texts and the screen that they fetch. */
export type Start = { ms: number; bytes: number; allBytes: number };

/** Loads a page with nothing cached and the processor slowed four times, until an element stands and is painted. */
async function startOnce(
  browser: Browser,
  address: string,
  element: string,
  stored: Record<string, string>,
): Promise<Start> {
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  const tools = await context.newCDPSession(page);
  await tools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.addInitScript(
    ([wanted, entries]) => {
      Object.assign(localStorage, entries);
      const look = () => {
        const isShown = document.querySelector<HTMLElement>(wanted)?.offsetHeight;
        if (isShown) setTimeout(() => Object.assign(globalThis, { shownAt: performance.now() }));
        else requestAnimationFrame(look);
      };
      requestAnimationFrame(look);
    },
    [element, stored] as const,
  );
  await page.goto(address);
  await page.waitForFunction(() => 'shownAt' in globalThis);
  const start = await page.evaluate(() => {
    const named = [...document.querySelectorAll<HTMLScriptElement>('script[defer]')].map(({ src }) => src);
    const sizeOf = (isCounted: (address: string) => boolean) =>
      (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
        .filter(({ name }) => isCounted(name))
        .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
    return {
      ms: (globalThis as unknown as { shownAt: number }).shownAt,
      bytes: sizeOf((address) => named.includes(address)),
      allBytes: sizeOf((address) => address.endsWith('.js')),
    };
  });
  await context.close();
  return start;
}

const middle = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

type Candidate = { address: string; element: string; stored?: Record<string, string> };

/** Measures candidates in turn. What else the machine does can only add time, so the quickest start of each counts. */
export async function compareStarts(
  browser: Browser,
  candidates: Candidate[],
  rounds = 15,
): Promise<Start[]> {
  const found: Start[][] = candidates.map(() => []);
  for (let round = 0; round < rounds; round++) {
    for (const [index, { address, element, stored = {} }] of candidates.entries()) {
      found[index]!.push(await startOnce(browser, address, element, stored));
    }
  }
  return found.map((starts) => ({
    ms: Math.min(...starts.map(({ ms }) => ms)),
    bytes: middle(starts.map(({ bytes }) => bytes)),
    allBytes: middle(starts.map(({ allBytes }) => allBytes)),
  }));
}
