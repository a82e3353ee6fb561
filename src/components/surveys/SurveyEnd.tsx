import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { GREEN1, IcBlueSmileCSAT, SPACE, TextStyles, type Picture } from '@/theme';
import { Button, SideButton } from '../buttons/Button';

type Props = { picture: Picture; title: string; text: string; children: ReactNode };

/** The closing page of a survey. */
export const SurveyEnd = ({ picture, title, text, children }: Props) => (
  <View style={styles.end}>
    <Image source={picture} contentFit="contain" style={styles.picture} />
    <Text role="heading" style={[TextStyles.bold3, styles.text]}>
      {title}
    </Text>
    <Text style={[TextStyles.regular, styles.text]}>{text}</Text>
    <View style={styles.buttons}>{children}</View>
  </View>
);

/** The standard thank-you page. */
export const SurveyThanks = ({ onClose }: { onClose: () => void }) => (
  <SurveyEnd picture={IcBlueSmileCSAT} title={language.csatThankYou} text={language.csatThankYouDesc}>
    <SideButton title={language.ok} onPress={onClose} />
  </SurveyEnd>
);

/** Opens an external feedback form. */
export const FeedbackFormButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Button
    title={title}
    iconAfter={{ name: 'link-external', source: 'oo', size: 16, color: '#FFFFFF' }}
    onPress={onPress}
    style={{ backgroundColor: GREEN1 }}
    textStyle={TextStyles.bold1White}
  />
);

const styles = StyleSheet.create({
  end: { padding: SPACE.xl, gap: SPACE.s, alignItems: 'center' },
  picture: { width: 80, height: 80 },
  text: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: SPACE.s, marginTop: SPACE.m },
});
