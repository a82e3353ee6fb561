/*
 * Asks in a modal whether the merchant has used an e-wallet before and reports the answer as a
 * boolean. The choice is held here until Next is pressed, and Cancel closes without calling
 * onAnswer.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { closeThen, MainButton, Modal, Pair, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { Choices } from './Choices';

type Props = { isVisible: boolean; onClose: () => void; onAnswer: (ever: boolean) => void };

export function WalletQuestion({ isVisible, onClose, onAnswer }: Props) {
  // Starts as false, so pressing Next without touching the choices answers "never". The state
  // belongs to this component, not to the modal's content, so a choice outlasts hiding for as long
  // as the parent keeps the component mounted.
  const [ever, setEver] = useState(false);
  const { modDigitalPay, modGlobal } = language;
  return (
    <Modal isVisible={isVisible} onClose={onClose} backdropOpacity={0.4} style={styles.card}>
      <Text role="heading" style={TextStyles.bold1}>
        {modDigitalPay.existingEwalletQ}
      </Text>
      <Choices
        choices={[
          { value: true, text: modGlobal.ever },
          { value: false, text: modGlobal.never },
        ]}
        chosen={ever}
        onChoose={setEver}
      />
      <Pair>
        <SideButton title={modGlobal.cancel} onPress={onClose} />
        <MainButton title={modGlobal.next} onPress={() => closeThen(onClose, () => onAnswer(ever))} />
      </Pair>
    </Modal>
  );
}

const styles = StyleSheet.create({ card: { padding: SPACE.l, gap: SPACE.l } });
