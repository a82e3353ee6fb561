/*
 * Lets the merchant choose between applying as a person or as a business entity, and lists the
 * documents that each needs. The choice goes to the submission form as submitAsPersonal, together
 * with the params this screen was opened with.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Foot, FootButton, Icon, Page, useParams, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GREEN1, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { Choices } from './Choices';

export function EwalletSplashSubmissionForm() {
  const params = useParams('DIGITAL_PAYMENT_NAVIGATOR', 'EWALLET_SPLASH_SUBMISSION_FORM_SCREEN');
  const { navigate } = useStack('DIGITAL_PAYMENT_NAVIGATOR');
  // Decides both the list of papers on display and the value of submitAsPersonal, so the two
  // cannot disagree.
  const [isPersonal, setPersonal] = useState(true);
  const { modDigitalPay, modGlobal, modMarketplace, modProfile, modStore } = language;

  // Display only: two papers for a person, six for a business entity. The text also serves as the
  // React key, so the texts within one list have to differ from each other.
  const papers = isPersonal
    ? [
        { text: modProfile.ktpPhoto, icon: 'credit-card' },
        { text: modProfile.npwpPhoto, icon: 'file-text' },
      ]
    : [
        { text: modDigitalPay.deedEstablishmentAmendments, icon: 'credit-card' },
        { text: modDigitalPay.businessLicenseOther, icon: 'file-text' },
        { text: modDigitalPay.decreeLawRights, icon: 'file-text' },
        { text: modDigitalPay.photoBusinessTaxID, icon: 'file-text' },
        { text: modDigitalPay.photoDirectorID, icon: 'credit-card' },
        { text: modDigitalPay.photoDirectorTaxID, icon: 'file-text' },
      ];

  // The order of the spread matters. The first two values are defaults that the incoming params
  // may replace, while title and submitAsPersonal come last and always win. Opened from the
  // history screen with two picked wallets, the form gets those two; opened without
  // selectedEwalletEver, it gets null and lists the fees without narrowing them.
  const apply = () =>
    navigate('EWALLET_SUBMISSION_FORM_SCREEN', {
      ever_registered: 0,
      selectedEwalletEver: null,
      ...params,
      title: modDigitalPay.submissionEwallet,
      submitAsPersonal: isPersonal,
    });

  return (
    <Page
      foot={
        <Foot>
          <FootButton title={modMarketplace.okayApplyNow} color={GREEN1} onPress={apply} />
        </Foot>
      }
    >
      <Text role="heading" style={TextStyles.bold2}>
        {modDigitalPay.applyAs}
      </Text>
      <Choices
        choices={[
          { value: true, text: modStore.personal, icon: 'user' },
          { value: false, text: modStore.businessEntity, icon: 'briefcase' },
        ]}
        chosen={isPersonal}
        onChoose={setPersonal}
      />
      <Text role="heading" style={[TextStyles.bold2, styles.second]}>
        {modGlobal.reqDoc}
      </Text>
      {papers.map(({ text, icon }) => (
        <View key={text} style={styles.paper}>
          <Icon name={icon} size={20} color={PRIMARY_COLOR} container={styles.icon} />
          <Text style={[TextStyles.regular, styles.text]}>{text}</Text>
        </View>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  second: { marginTop: SPACE.s },
  paper: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  icon: { width: 32, height: 28 },
  text: { flex: 1 },
});
