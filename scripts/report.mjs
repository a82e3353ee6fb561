const began = Date.now();
const seconds = (since) => `${((Date.now() - since) / 1000).toFixed(1)} s`;
const failures = [];
const tests = { passed: 0, failed: 0 };

/** Parses a test count: jest prints "Tests: 2 failed, 5 passed, 7 total", Playwright one line per outcome. */
const count = (output, word) =>
  Number(new RegExp(`^(?:Tests:.*?| +)(\\d+) ${word}\\b`, 'm').exec(output)?.[1] ?? 0);

/** Wraps `work`, which resolves to {code, output}, and prints its result as soon as it finishes. */
export const step = (name, work) => async () => {
  const since = Date.now();
  const { code, output } = await work();
  const flaky = /^ +\d+ flaky\n((?: {4}.+\n)+)/m.exec(output)?.[1].replace(/ ─*$/gm, '');
  const passed = count(output, 'passed') + count(output, 'flaky');
  const failed = count(output, 'failed');
  tests.passed += passed;
  tests.failed += failed;
  const counted = passed + failed ? `, ${passed} passed, ${failed} failed` : '';
  console.log(`${code ? '✗' : '✓'} ${name}  (${seconds(since)}${counted})`);
  if (code) {
    failures.push(name);
    console.log(output.trimEnd().replace(/^/gm, '    '));
  } else if (flaky) console.log(`    Passed only when run again:\n${flaky.trimEnd()}`);
  return code === 0;
};

export const sideBySide =
  (...steps) =>
  async () =>
    (await Promise.all(steps.map((start) => start()))).every(Boolean);

/** Prints the summary and exits, with an error code if a step failed. */
export function finish() {
  const outcome = failures.length ? `Failed: ${failures.join(', ')}` : 'All well';
  console.log(`\n${outcome}, after ${seconds(began)}.`);
  if (tests.passed + tests.failed) console.log(`${tests.passed} passed, ${tests.failed} failed`);
  process.exit(failures.length ? 1 : 0);
}
