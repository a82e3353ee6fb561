import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen as shown } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { navigationRef } from '@/services/NavigationService';
import { store } from '@/state';
import { screen } from './screen';
import { makeStack } from './table';

type Routes = {
  LIST: undefined;
  FORM: { title?: string; update?: boolean } | undefined;
  DETAIL: { title: string };
  EXAMPLE: undefined;
};

const blank = screen(async () => ({ Blank: () => <Text>blank</Text> }), 'Blank');
const Stack = makeStack<Routes>({
  LIST: { screen: blank },
  FORM: {
    screen: blank,
    header: 'form',
    title: ({ update }) => (update ? 'update_data' : 'complete_data'),
  },
  DETAIL: { screen: blank, header: 'detail' },
  EXAMPLE: { screen: blank, header: 'form', title: { text: 'Contoh adendum' } },
});

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
async function open(name: keyof Routes, params?: object) {
  act(() => navigationRef.navigate(name, params));
  await settle();
}
const heading = () => shown.getAllByRole('heading').at(-1);

test('titles come from the params, then from the table; navigating to an open screen pops back to it', async () => {
  jest.useFakeTimers();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack />
      </NavigationContainer>
    </Provider>,
  );
  await settle();
  await open('FORM');
  expect(heading()).toHaveTextContent('Complete your profile');
  await open('FORM', { update: true });
  expect(heading()).toHaveTextContent('Update your profile');
  await open('FORM', { title: 'Budi' });
  expect(heading()).toHaveTextContent('Budi');
  await open('DETAIL', { title: 'SO-1' });
  expect(heading()).toHaveTextContent('SO-1');
  await open('EXAMPLE');
  expect(heading()).toHaveTextContent('Contoh adendum');
  expect(navigationRef.getRootState()?.routes).toHaveLength(4);
  await open('FORM', { update: true });
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['LIST', 'FORM']);
});
