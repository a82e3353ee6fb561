import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/state';
import { Input } from '../inputs/Input';
import { EditFact, useEditing } from './EditFact';
import { NoteFact } from './facts';

const open = (label: string) => fireEvent.press(screen.getByLabelText(`Edit ${label}`));
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Notes'), text);
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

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
  const reopened = () => {
    open('Address');
    open('Notes');
    return screen.getByLabelText('Notes').props.value;
  };

  open('Notes');
  type('New');
  expect(reopened()).toBe('New');
  await press('Save');
  expect(save).toHaveBeenCalledWith('New');
  expect(reopened()).toBe('Old');
  type('Newer');
  await press('Cancel');
  expect(reopened()).toBe('Old');
});

test.each([
  ['typed', false, 'Newer'],
  ['picked', true, 'Old'],
])(
  'the answer to an earlier save leaves the editor of a %s value open',
  async (_kind, savesOnPick, shown) => {
    let answer = (_result: { status: boolean }) => {};
    const save = () => new Promise<{ status: boolean }>((resolve) => (answer = resolve));
    function Fact() {
      const fact = { label: 'Notes', stored: 'Old', editing: useEditing(), canEdit: true, onSave: save };
      return (
        <EditFact {...fact} savesOnPick={savesOnPick}>
          {(text, set) => <Input title="Notes" value={text} onChangeText={set} />}
        </EditFact>
      );
    }
    render(
      <Provider store={store}>
        <Fact />
      </Provider>,
    );
    open('Notes');
    type('New');
    if (!savesOnPick) await press('Save');
    await press('Close');
    open('Notes');
    if (!savesOnPick) type('Newer');
    await act(async () => answer({ status: true }));
    expect(screen.getByLabelText('Notes')).toHaveProp('value', shown);
  },
);
