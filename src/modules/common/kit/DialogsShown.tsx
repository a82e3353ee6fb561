import { Text } from 'react-native';

export function DialogsShown() {
  return <Text>Dialogs</Text>;
}
