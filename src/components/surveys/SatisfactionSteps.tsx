import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TRACK_USER_SATISFACTION_ACTION } from '@/actions/tracking';
import { language } from '@/languages';
import { openPage } from '@/services/pages';
import {
  BLUE_LIGHT,
  EDisappoint,
  ESatisfied,
  ESmile,
  IcAppologize,
  icLamp,
  IcThumb,
  PRIMARY_COLOR,
  SPACE,
  TextStyles,
  TRANSPARENT,
} from '@/theme';
import { SideButton } from '../buttons/Button';
import { SaveButton } from '../buttons/SaveButton';
import { Touch } from '../buttons/Touch';
import { useCloseThen } from '../overlays/Modal';
import { FeedbackFormButton, SurveyEnd } from './SurveyEnd';

type Answer = 1 | 2 | 3;

/** One question, then a thank-you page that depends on the answer. */
export function SatisfactionSteps() {
  const [answer, setAnswer] = useState<Answer>();
  const [isSent, setSent] = useState(false);
  if (isSent && answer) return <Thanks answer={answer} />;

  const faces = [
    { value: 1, picture: EDisappoint, text: language.disappointed },
    { value: 2, picture: ESmile, text: language.ok },
    { value: 3, picture: ESatisfied, text: `${language.satisfied}!` },
  ] as const;
  return (
    <View style={styles.question}>
      <Text role="heading" style={[TextStyles.semiBold2, styles.centred]}>
        {language.ask_user_satisfaction}
      </Text>
      <View style={styles.faces}>
        {faces.map(({ value, picture, text }) => (
          <Touch
            key={value}
            role="radio"
            aria-checked={answer === value}
            onPress={() => setAnswer(answer === value ? undefined : value)}
            style={[styles.face, answer === value && styles.chosen]}
          >
            <Image source={picture} contentFit="contain" style={styles.picture} />
            <Text style={[TextStyles.semiBold, styles.centred]}>{text}</Text>
          </Touch>
        ))}
      </View>
      <SaveButton
        title={language.send}
        disabled={!answer}
        onPress={() => {
          setSent(true);
          if (answer) void TRACK_USER_SATISFACTION_ACTION({ response: answer });
        }}
      />
    </View>
  );
}

function Thanks({ answer }: { answer: Answer }) {
  const closeThen = useCloseThen();
  const close = () => closeThen(() => undefined);
  if (answer === 3) {
    return (
      <SurveyEnd picture={IcThumb} title="Yeay!" text={language.satisfaction_1}>
        <SideButton title={language.ok} onPress={close} />
      </SurveyEnd>
    );
  }
  const [title, text] = answer === 2 ? language.satisfaction_2 : language.satisfaction_3;
  const form = answer === 2 ? 'feedbackOkay' : 'feedbackUnhappy';
  return (
    <SurveyEnd picture={answer === 2 ? icLamp : IcAppologize} title={title} text={text}>
      <SideButton title={language.later} onPress={close} />
      <FeedbackFormButton title={language.giveFeedback} onPress={() => closeThen(() => openPage(form), 0)} />
    </SurveyEnd>
  );
}

const styles = StyleSheet.create({
  question: { padding: SPACE.l, paddingTop: SPACE.xl, gap: SPACE.l },
  centred: { textAlign: 'center' },
  faces: { flexDirection: 'row', gap: SPACE.s },
  face: {
    flex: 1,
    alignItems: 'center',
    gap: SPACE.s,
    padding: SPACE.s,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: TRANSPARENT,
  },
  chosen: { borderColor: PRIMARY_COLOR, backgroundColor: BLUE_LIGHT },
  picture: { width: 60, height: 60 },
});
