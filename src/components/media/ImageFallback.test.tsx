import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { ImageFallback } from './ImageFallback';
import { Spinner } from '../feedback/Spinner';

let pick: (photo: { path: string }) => void;
jest.mock('../dialogs/ModalImagePicker', () => ({
  ModalImagePicker: (props: { onFinishedSelect: typeof pick }) => {
    pick = props.onFinishedSelect;
    return null;
  },
}));

const shown = () => screen.UNSAFE_getByType(Image).props.source.uri;
const isBusy = () => screen.UNSAFE_queryByType(Spinner) !== null;

test.each([
  ['refused, or stored under the same address', 'old.png'],
  ['stored under a new address', 'new.png'],
])('a picture whose upload is %s', async (_how, uri) => {
  let end = () => {};
  const upload = () => new Promise<void>((done) => (end = done));
  const picture = (address: string) => <ImageFallback uri={address} upload handlerUpload={upload} />;
  await render(picture('old.png'));
  await fireEvent.press(screen.getByTestId('photo'));
  await waitFor(() => expect(pick).toBeDefined());
  await act(() => pick({ path: 'picked.png' }));
  expect([shown(), isBusy()]).toEqual(['picked.png', true]);

  if (uri === 'new.png') await screen.rerender(picture(uri));
  await act(async () => end());
  expect([shown(), isBusy()]).toEqual([uri, false]);
});
