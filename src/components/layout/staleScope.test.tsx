import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/state';
import { Input } from '../inputs/Input';
import { StaleFrame } from './Stale';

test('the return key neither submits nor blurs a field while its data is stale', () => {
  const save = jest.fn();
  const form = (isStale: boolean) => (
    <Provider store={store}>
      <StaleFrame of={{ isStale, reload: jest.fn() }}>
        <Input title="Title" value="Receipt" onSubmit={save} />
      </StaleFrame>
    </Provider>
  );
  render(form(true));
  fireEvent(screen.getByLabelText('Title'), 'submitEditing');
  expect(save).not.toHaveBeenCalled();
  expect(screen.getByLabelText('Title').props.submitBehavior).toBe('submit');

  screen.rerender(form(false));
  fireEvent(screen.getByLabelText('Title'), 'submitEditing');
  expect(save).toHaveBeenCalledWith('Receipt');
});
