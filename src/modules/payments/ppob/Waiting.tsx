import { StyleSheet, Text } from 'react-native';
import { Icon, Page, Shadowed, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';

/** The history leads to the first top-up, whose transfer may still have to be reported. */
export function Waiting() {
  return (
    <Page>
      <Shadowed style={styles.card}>
        <Icon name="clock" size={90} color={PRIMARY_COLOR} container={styles.icon} />
        <Text role="heading" style={TextStyles.bold2}>
          {language.modGlobal.beingProc}
        </Text>
        <Text style={[TextStyles.regular1, styles.text]}>{language.modMarketplace.waitLongest3D}</Text>
        <SideButton
          title={language.modMarketplace.history}
          onPress={() => NavigationService.navigate('PPOB_NAVIGATOR', { screen: 'PPOB_HISTORY' })}
        />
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
