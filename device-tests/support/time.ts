import { act } from '@testing-library/react-native';
import { noteLooseTexts } from './problems';
import { WINDOW } from './screenSize';
import { nativeViews, type Node } from './tree';

jest.useFakeTimers({ doNotFake: ['nextTick', 'performance'] });

/** Advances the clock in steps, because React renders only when an `act` ends. */
export async function advance(milliseconds: number, step = 100) {
  for (let elapsed = 0; elapsed < milliseconds; elapsed += step)
    await act(() => jest.advanceTimersByTimeAsync(step));
}

const mounted = new WeakSet<Node>();
const layoutEvent = {
  persist() {},
  nativeEvent: { layout: { x: 0, y: 0, width: WINDOW.width, height: 400 } },
};

/** Tabs, charts and web views wait for events that the native side sends to each new view. */
async function sendMountEvents() {
  const added = nativeViews().filter((node) => !mounted.has(node));
  await act(async () => {
    for (const node of added) {
      mounted.add(node);
      node.props.onLayout?.(layoutEvent);
      if (String(node.type) === 'WebView') node.props.onLoadEnd?.();
    }
  });
}

/** Lets requests, lazy imports, layouts and transitions finish: 800 ms on the app's clock. */
export async function settle() {
  for (let round = 0; round < 3; round++) {
    await advance(200);
    await sendMountEvents();
  }
  await advance(200);
  noteLooseTexts();
}
