import { StyleSheet, Text } from 'react-native';
import { GET_PPOB_LIST_TOPUP_ACTION, type PPOBTopUpRecord } from '@/actions/ServiceFacade';
import { Icon, Page, Shadowed, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { isUnreported, ReportButton } from './ReportButton';

/** The store has asked to sell digital products. Without a reported transfer it would wait for ever. */
export function Waiting() {
  const { data = [] } = useRecord<PPOBTopUpRecord[]>(() => GET_PPOB_LIST_TOPUP_ACTION(), { onFocus: true });
  const topUp = data.find(isUnreported);
  return (
    <Page>
      <Shadowed style={styles.card}>
        <Icon name="clock" size={90} color={PRIMARY_COLOR} container={styles.icon} />
        <Text role="heading" style={TextStyles.bold2}>
          {language.modGlobal.beingProc}
        </Text>
        <Text style={[TextStyles.regular1, styles.text]}>{language.modMarketplace.waitLongest3D}</Text>
        {topUp && <ReportButton topUp={topUp} from="Activation_PPOB" />}
      </Shadowed>
    </Page>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 224,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    padding: SPACE.l,
    borderRadius: 10,
  },
  icon: { width: 96, height: 96 },
  text: { textAlign: 'center' },
});
