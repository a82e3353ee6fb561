import { Text } from 'react-native';

export function InputsShown() {
  return <Text>Inputs</Text>;
}
