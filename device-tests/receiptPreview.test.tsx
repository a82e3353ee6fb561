import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { Zoomable } from '@/modules/settings/receipt/Zoomable';
import { GestureRoot } from '@/platform/ui/GestureRoot';
import { settle } from './support';

function Preview() {
  const [zoom, setZoom] = useState(1);
  return (
    <Zoomable zoom={zoom} onZoom={setZoom}>
      <Text>zoom {zoom}</Text>
    </Zoomable>
  );
}

test('each pinch goes on from the last zoom, within its limits', async () => {
  await render(
    <GestureRoot>
      <Preview />
    </GestureRoot>,
  );
  for (const [scale, zoom] of [
    [1.5, 1.5],
    [1.2, 1.8],
    [4, 3],
    [0.1, 1],
  ]) {
    await settle();
    const pinch = getByGestureTestId('pinch');
    await act(() => fireGestureHandler(pinch, [{ state: State.ACTIVE, scale: 1 }, { scale }]));
    expect(screen.getByText(`zoom ${zoom}`)).toBeTruthy();
  }
});
