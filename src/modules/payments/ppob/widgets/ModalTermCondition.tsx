import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox, FormHeader, HtmlText, Modal, SaveButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE } from '@/theme';

type Props = { isVisible?: boolean; tnc: string; onClose: () => void; onNext: () => void };

export function ModalTermCondition({ isVisible = false, tnc, onClose, onNext }: Props) {
  const [agrees, setAgrees] = useState(false);
  function close() {
    setAgrees(false);
    onClose();
  }
  return (
    <Modal place="tall" isVisible={isVisible} onClose={close} backdropOpacity={0.4}>
      <FormHeader title={language.modGlobal.termsCond} onClose={close} isShadow={false} />
      <HtmlText html={tnc} />
      <View style={styles.foot}>
        <CheckBox label={language.modMarketplace.iAgreeWithAll} value={agrees} onChange={setAgrees} />
        <SaveButton
          title={language.next}
          disabled={!agrees}
          onPress={onNext}
          containerStyle={styles.button}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  foot: { gap: SPACE.l, padding: SPACE.l },
  button: { height: 44 },
});
