import { NavigationRouteContext, useRoute } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler, use, useState, type ReactNode } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { language } from '@/languages';
import { store } from '@/state';
import { Input } from '../inputs/Input';
import { ScreenFrame } from '../layout/ScreenFrame';
import { Portal } from './Portal';
import { createPortalContext } from './portalContexts';
import { PortalHost } from './PortalHost';

jest.mock('@/platform/crash');

const route = { key: 'order', name: 'ORDER' };
const onScreen = (content: ReactNode) => (
  <Provider store={store}>
    <PortalHost>
      <NavigationRouteContext value={route}>
        <ScreenFrame route={route}>{content}</ScreenFrame>
      </NavigationRouteContext>
    </PortalHost>
  </Provider>
);

test("content follows its screen's contexts, also from a portal in a portal, and unmounts with its caller", () => {
  const Status = createPortalContext('');
  const Title = () => <Text>{`${useRoute().name} ${use(Status)}`}</Text>;
  const order = (status: string) => (
    <Status value={status}>
      <Portal>
        <Portal>
          <Title />
        </Portal>
      </Portal>
    </Status>
  );
  render(onScreen(order('open')));
  screen.rerender(onScreen(order('paid')));
  expect(screen.getByText('ORDER paid')).toBeTruthy();

  screen.rerender(onScreen(null));
  expect(screen.queryByText(/ORDER/)).toBeNull();
});

test("an input whose value is the screen's is neither remounted nor handed its old text", () => {
  const committed = new Set<string>();
  let isTyping = false;
  const noteText = () => isTyping && committed.add(screen.getByLabelText('Name').props.value);
  function Form() {
    const [name, setName] = useState('Kopi');
    return (
      <Portal isModal>
        <Profiler id="name" onRender={noteText}>
          <Input title="Name" value={name} onChangeText={(text) => setName(text)} />
        </Profiler>
      </Portal>
    );
  }
  render(onScreen(<Form />));
  const input = screen.getByLabelText('Name');

  createPortalContext('of a screen that loads meanwhile');
  isTyping = true;
  fireEvent.changeText(input, 'Kopi Senja');

  expect([...committed]).toEqual(['Kopi Senja']);
  expect(screen.getByLabelText('Name') === input).toBe(true);
});

test('an error in the content breaks its screen, not the app', () => {
  const consoleError = jest.spyOn(console, 'error').mockImplementation();
  const Broken = () => {
    throw new Error('No record');
  };
  render(
    onScreen(
      <Portal isModal>
        <Broken />
      </Portal>,
    ),
  );
  expect(screen.getByText(language.somethingWentWrong)).toBeTruthy();
  consoleError.mockRestore();
});
