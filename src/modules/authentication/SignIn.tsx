import { Image } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GET_CONTACT_PERSON_ACTION, LOGIN_ACTION, reverseBaseAPI, config } from '@/actions/ServiceFacade';
import { Input, MainButton, SideButton, Touch, useScreen, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { storage } from '@/platform/storage';
import { logo_backoffice, TextStyles, WHITE } from '@/theme';
import { isEmail } from '@/utils';

export function SignIn() {
  const stack = useStack('AUTHENTICATION_NAVIGATOR');
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const passwordField = useRef<TextInput>(null);
  const longPresses = useRef(0);
  const { top } = useSafeAreaInsets();
  const { sideMargin } = useScreen();
  useEffect(() => void GET_CONTACT_PERSON_ACTION(), []);

  async function signIn() {
    void LOGIN_ACTION({
      client_id: config.CLIENT_ID,
      client_secret: config.CLIENT_SECRET,
      grant_type: 'password',
      username: email,
      password,
      token_fcm: await storage.get('fcmToken'),
      scope: '',
    });
  }

  /** In internal builds the fifth long press goes over to the other service. */
  function countLongPress() {
    if (config.PUBLISHED) return;
    longPresses.current = (longPresses.current + 1) % 5;
    if (longPresses.current === 0) void reverseBaseAPI();
  }

  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingTop: top + 48, marginHorizontal: sideMargin }]}>
      <Image source={logo_backoffice} style={styles.logo} contentFit="contain" />
      <Input
        placeholder={language.email}
        value={email}
        onChangeText={setEmail}
        keyboardType="email-address"
        autoComplete="email"
        returnKeyType="next"
        onSubmit={() => passwordField.current?.focus()}
      />
      <Input
        ref={passwordField}
        placeholder={language.password}
        value={password}
        onChangeText={setPassword}
        secure
        onSubmit={signIn}
      />
      <MainButton title={language.signin} disabled={!isEmail(email) || !password} onPress={signIn} />
      <Touch onPress={() => stack.navigate('FORGET_PASSWORD_SCREEN')}>
        <Text style={TextStyles.boldBlue}>{language.forgetPassword}</Text>
      </Touch>
      <View style={styles.gap} />
      <SideButton title={language.register} onPress={() => stack.navigate('SIGN_UP_SCREEN')} />
      <SideButton title={language.contactUs} onPress={() => undefined} onLongPress={countLongPress} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 24, gap: 16, backgroundColor: WHITE },
  logo: { width: 96, height: 96, alignSelf: 'center' },
  gap: { flex: 1 },
});
