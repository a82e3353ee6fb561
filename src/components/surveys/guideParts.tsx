import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { config } from '@/services/config';
import { openPage, openUrl } from '@/services/pages';
import { GREEN1, IcGetAppstore, IcGetGoogleplay, RED, SPACE, TextStyles } from '@/theme';
import { Button, SideButton } from '../buttons/Button';
import { useCloseThen } from '../overlays/Modal';
import { AppBadge, AppLinks } from './AppLinks';

/** App store and support links. */
export function GuideLinks() {
  const closeThen = useCloseThen();
  return (
    <View style={styles.content}>
      <AppLinks />
      <SideButton title={language.callCenter} onPress={() => closeThen(() => openPage('supportChat'), 300)} />
      <Button
        isShadow
        title={language.call_us_whatsapp}
        onPress={() => closeThen(() => openPage('supportWhatsApp'), 300)}
        style={styles.green}
        textStyle={TextStyles.bold1White}
      />
    </View>
  );
}

/** The steps to the first sale. */
export function GuideSteps() {
  const closeThen = useCloseThen();
  const { posWebPage, welcomeVideo } = config.settings;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text style={TextStyles.semiBold}>{language.there_some_steps}</Text>
      <Step number={1} text={language.step_guide_1}>
        <View style={styles.badges}>
          <AppBadge page="posStorePage" picture={IcGetGoogleplay} height={27} />
          <AppBadge page="posAppStorePage" picture={IcGetAppstore} height={27} />
        </View>
      </Step>
      <Step
        number={2}
        text={
          <>
            {language.step_guide_2_1}
            <Text role="link" style={styles.link} onPress={() => closeThen(() => openPage('posWebPage'), 0)}>
              {posWebPage}
            </Text>
            {language.step_guide_2_2}
          </>
        }
      />
      <Step number={3} text={language.step_guide_3}>
        <SideButton
          title={language.openVideo}
          disabled={!welcomeVideo}
          iconBefore={{ name: 'logo-youtube', source: 'ii', color: RED }}
          onPress={() => openUrl(`https://www.youtube.com/watch?v=${encodeURIComponent(welcomeVideo)}`)}
          textStyle={TextStyles.semiBold}
          containerStyle={styles.start}
        />
      </Step>
      <Step number={4} text={language.step_guide_4} />
    </ScrollView>
  );
}

const Step = ({ number, text, children }: { number: number; text: ReactNode; children?: ReactNode }) => (
  <View style={styles.step}>
    <View style={styles.number}>
      <Text style={TextStyles.smallSemiBold}>{number}</Text>
    </View>
    <View style={styles.text}>
      <Text style={TextStyles.regular}>{text}</Text>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { padding: SPACE.l, gap: SPACE.l },
  green: { backgroundColor: GREEN1 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  step: { flexDirection: 'row', gap: SPACE.m },
  number: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1.5,
    borderColor: '#2BC5F4',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { flex: 1, gap: SPACE.s },
  link: { color: '#0085CD' },
  start: { alignSelf: 'flex-start' },
});
