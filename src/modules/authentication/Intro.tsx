import { Text, View } from 'react-native';
import { MainButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { storage } from '@/platform/storage';
import { NavigationService } from '@/services/NavigationService';

export function Intro() {
  return (
    <View style={{ flex: 1, justifyContent: 'center', padding: 24 }}>
      <Text>{language.greeting}</Text>
      <MainButton
        title={language.signin}
        onPress={() => {
          void storage.set('INTRODUCED', 'true');
          NavigationService.navigate('AUTHENTICATION_NAVIGATOR', { screen: 'SIGN_IN_SCREEN' });
        }}
      />
    </View>
  );
}
