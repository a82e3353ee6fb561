import { StyleSheet, Text, View } from 'react-native';
import { config, copyToClipboard } from '@/actions/ServiceFacade';
import { Icon, MainButton, Row, Shadowed } from '@/components/SharedComponents';
import { language } from '@/languages';
import { share } from '@/platform/share';
import { NavigationService } from '@/services/NavigationService';
import { useAppSelector } from '@/state/hooks';
import { toast } from '@/state/overlays';
import { GRAY_DARK, GREEN1, PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';

async function shareLink(link: string) {
  try {
    const isShared = await share(language.modPartner.shareWA + link, link);
    if (!isShared) await copyToClipboard(link);
  } catch (error) {
    toast.error(error instanceof Error ? error.message : language.somethingWentWrong, 3000);
  }
}

export function PartnerHead() {
  const partner = useAppSelector((state) => state.auth.profile.master_partner);
  if (!partner) return null;
  const { modGlobal, modPartner } = language;
  const { code, ...account } = partner;
  const link = config.PARTNER_URL + code;
  const isNew = !account.bt_account_no;
  return (
    <View style={styles.head}>
      <Shadowed style={styles.card}>
        <Text style={TextStyles.regularSmallGreyDark}>{modPartner.yourPartnerID}</Text>
        <Text selectable style={[TextStyles.bold2, { color: PRIMARY_COLOR }]}>
          {code}
        </Text>
        <Text selectable numberOfLines={2} style={[TextStyles.regularSmallGreyDark, styles.link]}>
          {link}
        </Text>
        <MainButton
          title={language.payments.shareLink}
          iconBefore={{ name: 'share-2', color: WHITE }}
          onPress={() => void shareLink(link)}
          containerStyle={styles.button}
          style={{ backgroundColor: GREEN1 }}
        />
      </Shadowed>
      <Row
        title={isNew ? modGlobal.addBankAcc : (account.bt_bank ?? '')}
        subtitle={isNew ? undefined : `${account.bt_account_name ?? '-'} (${account.bt_account_no})`}
        left={<Icon name="credit-card" color={PRIMARY_COLOR} />}
        right={<Icon name="chevron-right" color={GRAY_DARK} />}
        onPress={() =>
          NavigationService.navigate('JOIN_PARTNER_NAVIGATOR', {
            screen: 'JOIN_PARTNER_BANK_SCREEN',
            params: { title: isNew ? modGlobal.addBankAcc : modGlobal.editBankAcc, isNew, data: account },
          })
        }
      />
      <Text role="heading" style={TextStyles.bold1}>
        {language.payments.partnerStores}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: SPACE.s, marginBottom: SPACE.m },
  card: { alignItems: 'center', gap: SPACE.xs, padding: SPACE.l, marginBottom: SPACE.s, borderRadius: 10 },
  link: { textAlign: 'center' },
  button: { alignSelf: 'stretch', height: 44, marginTop: SPACE.m },
});
