import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { language } from '@/languages';
import type { PickedPhoto } from '@/platform/media';
import { SaveButton } from '../buttons/SaveButton';
import { PhotoRow } from '../forms/PhotoRow';

let pick: (photo: PickedPhoto) => void;
jest.mock('../dialogs/ModalImagePicker', () => ({
  ModalImagePicker: (props: { onFinishedSelect: typeof pick }) => {
    pick = props.onFinishedSelect;
    return null;
  },
}));

test('a form waits for its photo, also once the field is gone', async () => {
  let end = (_result: { status: boolean; data: unknown }) => {};
  const upload = jest.fn(() => new Promise<{ status: boolean; data: unknown }>((done) => (end = done)));
  const onSave = jest.fn();
  const onChange = jest.fn();
  const save = <SaveButton onPress={onSave} />;
  await render(
    <View>
      {save}
      <PhotoRow title="Identity card" photo="old.png" upload={upload} onChange={onChange} />
    </View>,
  );
  await fireEvent.press(screen.getByLabelText('Identity card'));
  await waitFor(() => expect(pick).toBeDefined());
  await act(() => pick({ uri: 'new.png' } as PickedPhoto));
  await waitFor(() => expect(upload).toHaveBeenCalled());

  await screen.rerender(<View>{save}</View>);
  await fireEvent.press(screen.getByText(language.uploading));
  expect(onSave).not.toHaveBeenCalled();

  await act(async () => end({ status: true, data: [{ photo_md: 'stored.png' }] }));
  expect(onChange).toHaveBeenCalledWith({ photo_md: 'stored.png' });
  await fireEvent.press(screen.getByText(language.save));
  expect(onSave).toHaveBeenCalled();
});
