import { render } from '@testing-library/react-native';
import { View } from 'react-native';
import { App } from '@/app/App';
import { settle, takeProblems } from './support';

test('components run as React Compiler emits them', () => {
  expect(String(App)).toContain('react.memo_cache_sentinel');
});

test('warnings, errors and strings outside <Text> count as problems', async () => {
  const count = 0;
  render(<View>{count && <View />}</View>);
  console.warn('careful');
  console.error('broken');
  await settle();
  expect(takeProblems()).toEqual(['warn: careful', 'error: broken', '"0" is outside <Text>']);
});
