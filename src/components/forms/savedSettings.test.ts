import { createSavedSettings } from './savedSettings';

/** Settings whose saves the test resolves manually. */
function open() {
  const settings = createSavedSettings<{ tax: number; tip: number }>();
  const pendingSaves: ((response: { status: boolean }) => void)[] = [];
  const save = jest.fn(() => new Promise<{ status: boolean }>((resolve) => pendingSaves.push(resolve)));
  settings.follow({ tax: 0, tip: 0 });
  const respond = async (status: boolean) => {
    pendingSaves.shift()?.({ status });
    await Promise.resolve();
    await Promise.resolve();
  };
  return {
    set: (change: { tax?: number; tip?: number }) => settings.change(change, save),
    shown: () => ({ tax: 0, tip: 0, ...settings.get().saved, ...settings.get().pending }),
    save,
    respond,
    flush: settings.flush,
  };
}

test('a switch that is toggled back while its save is in flight ends as the user left it', async () => {
  const { set, shown, save, respond } = open();
  set({ tax: 1 });
  set({ tax: 0 });
  expect(save).toHaveBeenCalledTimes(1);
  await respond(true);
  expect(save).toHaveBeenLastCalledWith({ tax: 0, tip: 0 }, { tax: 0 });
  await respond(true);
  expect(shown()).toEqual({ tax: 0, tip: 0 });
});

test('rapid changes are sent together, or immediately on flush', () => {
  jest.useFakeTimers();
  const settings = createSavedSettings<{ tax: number; tip: number }>(1000);
  const save = jest.fn(async () => ({ status: true }));
  settings.follow({ tax: 0, tip: 0 });
  settings.change({ tax: 1 }, save);
  jest.advanceTimersByTime(900);
  settings.change({ tip: 1 }, save);
  jest.advanceTimersByTime(900);
  expect(save).not.toHaveBeenCalled();
  settings.flush();
  expect(save.mock.calls).toEqual([
    [
      { tax: 1, tip: 1 },
      { tax: 1, tip: 1 },
    ],
  ]);
  jest.useRealTimers();
});

test('a confirmed field is sent at once, changed or not', () => {
  const settings = createSavedSettings<{ tax: number }>(1000);
  const save = jest.fn(async () => ({ status: true }));
  settings.follow({ tax: 10 });
  settings.change({}, save, true);
  expect(save.mock.calls).toEqual([[{ tax: 10 }, {}]]);
});

test('a rejected change is rolled back and not sent with the next one', async () => {
  const { set, shown, save, respond } = open();
  set({ tax: 1 });
  set({ tip: 1 });
  await respond(false);
  expect(save).toHaveBeenLastCalledWith({ tax: 0, tip: 1 }, { tip: 1 });
  await respond(true);
  expect(shown()).toEqual({ tax: 0, tip: 1 });
});

test('a flush waits for the running save, and for the change that was made meanwhile', async () => {
  const { set, save, respond, flush } = open();
  set({ tax: 1 });
  set({ tip: 1 });
  const flushed = jest.fn();
  const waiting = flush().then(flushed);
  await respond(true);
  expect(save).toHaveBeenLastCalledWith({ tax: 1, tip: 1 }, { tip: 1 });
  expect(flushed).not.toHaveBeenCalled();
  await respond(true);
  await waiting;
});
