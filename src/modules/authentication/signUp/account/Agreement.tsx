import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { config } from '@/actions/ServiceFacade';
import { DetailHeader, Icon, Modal, ServicePage, Touch } from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import { GRAY1, GRAY_DARK, TextStyles } from '@/theme';

const DOCUMENTS = [
  { title: 'modGlobal.termsCond', page: 'termsPage' },
  { title: 'privacyPolicy', page: 'privacyPage' },
] as const;

export function Agreement() {
  const [isOpen, setOpen] = useState(false);
  const [read, setRead] = useState<(typeof DOCUMENTS)[number] | null>(null);

  function close() {
    setRead(null);
    setOpen(false);
  }

  const documents = DOCUMENTS.filter(({ page }) => config.settings[page]);
  if (documents.length === 0) return null;
  return (
    <View style={styles.box}>
      <Touch aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.line}>
        <Text style={[TextStyles.regularSmallGreyDark, styles.text]}>{language.signUpAgreement}</Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} color={GRAY_DARK} container={styles.caret} />
      </Touch>
      {isOpen &&
        documents.map((document) => (
          <Touch key={document.page} onPress={() => setRead(document)} style={styles.line}>
            <Text style={TextStyles.semiBoldBlueDark}>{textOf(document.title)}</Text>
          </Touch>
        ))}
      <Modal isVisible={read !== null} onClose={close} place="full">
        {read && (
          <>
            <DetailHeader title={textOf(read.title)} onBack={close} />
            <ServicePage url={config.settings[read.page]} canLoadInPlace={() => true} />
          </>
        )}
      </Modal>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 10, borderWidth: 1, borderColor: GRAY1, paddingHorizontal: 12 },
  line: { minHeight: 40, flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
  caret: { width: 24 },
});
