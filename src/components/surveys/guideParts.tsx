import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { system } from '@/platform/system';
import { config } from '@/services/config';
import { openPage, openUrl, type OutsidePage } from '@/services/pages';
import {
  GRAY1,
  GREEN1,
  IcGetAppstore,
  IcGetGoogleplay,
  IcGetMicrosoft,
  RED,
  SPACE,
  TextStyles,
  type Picture,
} from '@/theme';
import { Button, SideButton } from '../buttons/Button';
import { Touch } from '../buttons/Touch';
import { useCloseThen } from '../overlays/Modal';

type BadgeProps = { page: OutsidePage; picture: Picture; height: number };

/** The way to an app store. The App Store allows no mention of the others. */
function Badge({ page, picture, height }: BadgeProps) {
  const closeThen = useCloseThen();
  if (picture !== IcGetAppstore && config.PUBLISHED && system === 'ios') return null;
  return (
    <Touch role="link" testID={page} aria-label={page} onPress={() => closeThen(() => openPage(page), 0)}>
      <Image source={picture} contentFit="contain" style={{ width: 95, height }} />
    </Touch>
  );
}

/** Where the apps are, and the support. */
export function GuideLinks() {
  const closeThen = useCloseThen();
  return (
    <View style={styles.content}>
      <View style={styles.apps}>
        <View style={styles.app}>
          <Text style={TextStyles.semiBold}>Zemtak POS</Text>
          <Badge page="posStorePage" picture={IcGetGoogleplay} height={27} />
          <Badge page="posAppStorePage" picture={IcGetAppstore} height={35} />
          <Badge page="posWindowsPage" picture={IcGetMicrosoft} height={28} />
        </View>
        <View style={styles.line} />
        <View style={styles.app}>
          <Text style={TextStyles.semiBold}>Zemtak Office</Text>
          <Badge page="playStorePage" picture={IcGetGoogleplay} height={27} />
          <Badge page="appStorePage" picture={IcGetAppstore} height={28} />
        </View>
      </View>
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

/** The way to the first sale. */
export function GuideSteps() {
  const closeThen = useCloseThen();
  const { posWebPage, welcomeVideo } = config.settings;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text style={TextStyles.semiBold}>{language.there_some_steps}</Text>
      <Step number={1} text={language.step_guide_1}>
        <View style={styles.badges}>
          <Badge page="posStorePage" picture={IcGetGoogleplay} height={27} />
          <Badge page="posAppStorePage" picture={IcGetAppstore} height={27} />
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
  apps: { flexDirection: 'row', gap: SPACE.m },
  app: { flex: 1, alignItems: 'center', gap: SPACE.s },
  line: { width: 1, backgroundColor: GRAY1 },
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
