/*
 * Asks for a password, checks it and passes it on if the check succeeds. Pressing verify hands
 * `onClose` to `closeThen` first, with the check as the step that follows. The form may be
 * unmounted by then, so `verify` works with the password of the render in which it was pressed and
 * sets no state.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CHECK_PASSWORD_ACTION } from '@/actions/profile';
import { language } from '@/languages';
import { pinStore } from '@/services/pinStore';
import { SPACE, TextStyles, WHITE } from '@/theme';
import { FootButton, FootSideButton } from '../buttons/FootButton';
import { Input } from '../inputs/Input';
import { afterDialog, closeThen } from '../overlays/afterDialog';
import { Modal } from '../overlays/Modal';
import { Icon } from '../media/Icon';

type Props = {
  isVisible: boolean;
  /**
   * Runs on cancel but also when verify is pressed, before the result is known, so it doesn't mean
   * that the user gave up.
   */
  onClose?: () => void;
  /** Receives the password once it has been verified. */
  onAuthenticated?: (password: string) => void;
  /** Replaces the default prompt. */
  text?: string;
  /** Replaces the default password check. */
  check?: (password: string) => Promise<boolean>;
};

/**
 * Below this length the verify button is disabled, so no check is made.
 */
const SHORTEST = 6;
const isPassword = (password: string) => CHECK_PASSWORD_ACTION({ password });

/** Asks for the password again before a sensitive action. */
export const ModalAuthPassword = (props: Props) => (
  <Modal isVisible={props.isVisible} onClose={props.onClose} backdropOpacity={0.35} style={styles.card}>
    <PasswordForm {...props} />
  </Modal>
);

/** Mounted only while the dialog is, so each opening starts with an empty field. */
function PasswordForm({ onClose, onAuthenticated, text, check = isPassword }: Props) {
  const [password, setPassword] = useState('');

  // If the check returns false, it ends here: `onAuthenticated` is not called and the form shows
  // no message of its own.
  async function verify() {
    // Called before the `await`, so what it captures dates from before the check and not from when
    // the answer arrives. The callback is then run through it.
    const inStore = pinStore();
    if (await check(password)) inStore(() => afterDialog(() => onAuthenticated?.(password), 350));
  }

  return (
    <>
      <Icon name="lock-outline" source="mi" size={60} color={WHITE} container={styles.lock} />
      <Text style={[TextStyles.regular1, styles.text]}>{text ?? language.input_password_verify}</Text>
      <Input
        secure
        autoFocus
        title={language.password}
        value={password}
        onChangeText={setPassword}
        autoComplete="current-password"
      />
      <View style={styles.buttons}>
        <FootSideButton title={language.cancel} onPress={onClose} />
        <FootButton
          title={language.verify}
          disabled={password.length < SHORTEST}
          onPress={() => closeThen(onClose, () => void verify())}
        />
      </View>
    </>
  );
}

/**
 * The radius of `lock` is half its size, which makes it a circle; change them together.
 */
const styles = StyleSheet.create({
  card: { padding: SPACE.l, gap: SPACE.l },
  lock: {
    alignSelf: 'center',
    width: 100,
    height: 100,
    marginVertical: SPACE.s,
    borderRadius: 50,
    backgroundColor: '#40C4FF',
  },
  text: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: SPACE.m },
});
