import { StyleSheet, Text, View } from 'react-native';
import {
  config,
  copyToClipboard,
  DOWNLOAD_ADENDUM_ACTION,
  GET_EXAMPLE_ADENDUM_ACTION,
} from '@/actions/ServiceFacade';
import { Icon, MainButton, Page, SideButton, useOnce, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { openUrl } from '@/services/pages';
import { BLUE_LIGHT2, PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';

/** How the account is changed: with a letter that the merchant signs and sends. */
export function ChangeBankProcedure() {
  const { navigate } = useStack('SETTLEMENT_NAVIGATOR');
  const { modSettlement } = language;
  const address = config.settings.accountingEmail;
  const [download] = useOnce(DOWNLOAD_ADENDUM_ACTION);
  const [showExample] = useOnce(async () => {
    const { status, data } = await GET_EXAMPLE_ADENDUM_ACTION();
    if (status && data.image_lg) navigate('ADENDUM_PREVIEW_SETTLEMENT_SCREEN', { image: data.image_lg });
  });
  return (
    <Page>
      <Text style={TextStyles.regular}>{modSettlement.addendumDesc}</Text>
      <View style={styles.steps}>
        <Text style={TextStyles.regular}>{modSettlement.adden1}</Text>
        <View style={styles.buttons}>
          <MainButton
            title={modSettlement.downloadAdd}
            iconBefore={{ name: 'file-text', color: WHITE, container: styles.icon }}
            textStyle={TextStyles.semiBoldWhite}
            onPress={download}
            containerStyle={styles.button}
          />
          <SideButton
            title={modSettlement.addendumEx}
            iconBefore={{ name: 'image', container: styles.icon }}
            textStyle={TextStyles.semiBold}
            onPress={showExample}
            containerStyle={styles.button}
          />
        </View>
        {[
          modSettlement.addendum2,
          modSettlement.addendum3,
          modSettlement.addendum4,
          modSettlement.addendum5,
        ].map((step) => (
          <Text key={step} style={TextStyles.regular}>
            {step}
          </Text>
        ))}
        <View style={styles.buttons}>
          <Icon
            name="copy"
            color={PRIMARY_COLOR}
            label="copy"
            onPress={() => void copyToClipboard(address)}
            container={styles.copy}
          />
          <SideButton
            title={address}
            iconAfter={{ name: 'chevron-right' }}
            textStyle={TextStyles.semiBold}
            onPress={() => openUrl(`mailto:${address}`)}
            containerStyle={styles.button}
          />
        </View>
      </View>
      <Text style={TextStyles.regular}>{modSettlement.emailChange}</Text>
    </Page>
  );
}

const styles = StyleSheet.create({
  steps: { gap: SPACE.m, padding: SPACE.l, borderRadius: 10, backgroundColor: BLUE_LIGHT2 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  button: { flexGrow: 1, flexBasis: 180 },
  icon: { width: 28 },
  copy: { borderRadius: 20, backgroundColor: WHITE },
});
