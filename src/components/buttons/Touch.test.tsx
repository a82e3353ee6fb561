import { render, screen } from '@testing-library/react-native';
import { Icon } from '../media/Icon';
import { MainButton } from './Button';
import { Touch } from './Touch';

const press = () => undefined;

test.each([
  ['an icon', <Icon key="" name="x" onPress={press} />, 2, 2],
  ['a smaller icon', <Icon key="" name="x" onPress={press} container={{ width: 22, height: 32 }} />, 11, 6],
  ['a tile that may shrink', <Touch key="" onPress={press} style={{ minWidth: 0, height: 40 }} />, 0, 2],
  ['a button', <MainButton key="" title="Simpan" onPress={press} />, 0, 2],
])('%s has a 44-point touch target', async (_name, control, x, y) => {
  await render(control);
  expect(screen.getByRole('button').props.hitSlop).toEqual({ left: x, right: x, top: y, bottom: y });
});
