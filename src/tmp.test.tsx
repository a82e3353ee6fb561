import { render, screen } from '@testing-library/react-native';
import { MainButton, ListScreen } from '@/components/SharedComponents';
import { language } from '@/languages';
import { storage } from '@/platform/storage';
import { GET_STORES_ACTION } from '@/actions/ServiceFacade';

test('renders', async () => {
  await storage.set('a', 'b');
  expect(await storage.get('a')).toBe('b');
  expect(GET_STORES_ACTION).toBeDefined();
  expect(ListScreen).toBeDefined();
  render(<MainButton title={language.signin} onPress={() => {}} />);
  expect(screen.getByText(language.signin)).toBeTruthy();
});
