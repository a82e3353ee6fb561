import { Text } from 'react-native';

export function ViewsShown() {
  return <Text>Views</Text>;
}
