import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/state';
import { useEditing } from './EditFact';
import { NoteFact } from './facts';

test('a typed text waits while another fact is edited, until it is saved or cancelled', async () => {
  const save = jest.fn(async () => ({ status: true }));
  function Facts() {
    const fact = { editing: useEditing(), canEdit: true, onSave: save, value: 'Old' };
    return ['Notes', 'Address'].map((label) => <NoteFact key={label} label={label} {...fact} />);
  }
  render(
    <Provider store={store}>
      <Facts />
    </Provider>,
  );
  const open = (label: string) => fireEvent.press(screen.getByLabelText(`Edit ${label}`));
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Notes'), text);
  const reopened = () => {
    open('Address');
    open('Notes');
    return screen.getByLabelText('Notes').props.value;
  };

  open('Notes');
  type('New');
  expect(reopened()).toBe('New');
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Save' })));
  expect(save).toHaveBeenCalledWith('New');
  expect(reopened()).toBe('Old');
  type('Newer');
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect(reopened()).toBe('Old');
});
