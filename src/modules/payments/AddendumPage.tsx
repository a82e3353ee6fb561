import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { config, copyToClipboard } from '@/actions/ServiceFacade';
import { Icon, MainButton, Page, SideButton, useSingleFlight } from '@/components/SharedComponents';
import { language } from '@/languages';
import { openUrl } from '@/services/pages';
import { BLUE_LIGHT2, PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';

type Props = {
  intro: string;
  /** The download buttons follow the first step, the e-mail address the last. */
  steps: [string, ...string[]];
  outro: string;
  onDownload: () => unknown;
  onExample: () => unknown;
  children?: ReactNode;
};

export function AddendumPage({ intro, steps: [first, ...others], outro, children, ...props }: Props) {
  const { modSettlement } = language;
  const address = config.settings.accountingEmail;
  const [download] = useSingleFlight(props.onDownload);
  const [showExample] = useSingleFlight(props.onExample);
  return (
    <Page>
      <Text style={TextStyles.regular}>{intro}</Text>
      <View style={styles.steps}>
        <Text style={TextStyles.regular}>{first}</Text>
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
        {others.map((step) => (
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
      <Text style={TextStyles.regular}>{outro}</Text>
      {children}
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
