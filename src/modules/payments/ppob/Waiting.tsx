import { StyleSheet, Text } from 'react-native';
import { Icon, Page, Shadowed } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';

export function Waiting() {
  return (
    <Page>
      <Shadowed style={styles.card}>
        <Icon name="clock" size={90} color={PRIMARY_COLOR} container={styles.icon} />
        <Text role="heading" style={TextStyles.bold2}>
          {language.modGlobal.beingProc}
        </Text>
        <Text style={[TextStyles.regular1, styles.text]}>{language.modMarketplace.waitLongest3D}</Text>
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
