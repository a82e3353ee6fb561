/*
 * Walks the user through a short survey and reports each answer to the tracking service before
 * moving on. `ExperienceSteps` holds the current page and the second answer, and `Question` holds
 * the choice that hasn't been sent yet. A good first answer leads to the second question, and a
 * bad one to an apology from which the user can still go on to it. The closing page is chosen from
 * the second answer: thanks for the best one, otherwise an apology with a link to a form.
 */
import type { AnimationObject } from 'lottie-react-native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TRACK_USER_EXPERIENCE_ACTION } from '@/actions/tracking';
import { LOTTIE_PENSIVE, LOTTIE_SMILE, LOTTIE_WINK } from '@/assets/faces';
import { language } from '@/languages';
import { openPage } from '@/services/pages';
import { BLUE_LIGHT, IcAppologize, IcThumb, PRIMARY_COLOR, SPACE, TextStyles, TRANSPARENT } from '@/theme';
import { SideButton } from '../buttons/Button';
import { SaveButton } from '../buttons/SaveButton';
import { Touch } from '../buttons/Touch';
import { useSingleFlight } from '../hooks/useSingleFlight';
import { Icon } from '../media/Icon';
import { LottieAnimation } from '../media/LottieAnimation';
import { FeedbackFormButton, SurveyEnd } from './SurveyEnd';

type Props = { onClose: () => void };
/**
 * `reply` doubles as the React key of a choice, so it must be unique within a question.
 */
type Choice = {
  face: AnimationObject;
  text: string;
  /** The service's `reply_id`. */ reply: 0 | 1 | 2;
};

/** Up to two questions, then a closing page that depends on the answers. */
export function ExperienceSteps({ onClose }: Props) {
  const [page, setPage] = useState<'first' | 'second' | 'end'>('first');
  // Undefined until the second question is answered, which the closing page relies on to tell how
  // the user got there.
  const [system, setSystem] = useState<Choice['reply']>();

  // Reply 0 is falsy and goes to the closing page, 1 goes to the second question. Both questions
  // are the same component in the same place, so the `key` is what makes React discard the first
  // choice when the page changes.
  if (page === 'first') {
    return (
      <Question
        key={page}
        number={1}
        title={language.ask_user_experience}
        choices={[
          { face: LOTTIE_PENSIVE, text: language.disappointed_experience, reply: 0 },
          { face: LOTTIE_WINK, text: language.accordance_experience, reply: 1 },
        ]}
        onClose={onClose}
        onAnswered={(reply) => setPage(reply ? 'second' : 'end')}
      />
    );
  }
  // The replies aren't numbered in display order: 1 is the best answer and stands last, 2 stands
  // in the middle. `endsWith` matches the reply that leads to the thanks page.
  if (page === 'second') {
    return (
      <Question
        key={page}
        number={2}
        title={language.ask_user_experience1}
        choices={[
          { face: LOTTIE_PENSIVE, text: language.disappointed_system_experience, reply: 0 },
          { face: LOTTIE_WINK, text: language.consult_system_experience, reply: 2 },
          { face: LOTTIE_SMILE, text: language.smooth_system_experience, reply: 1 },
        ]}
        endsWith={1}
        onClose={onClose}
        onAnswered={(reply) => {
          setSystem(reply);
          setPage('end');
        }}
      />
    );
  }
  // Only the second question sets `system`, so reply 1 to the first question never ends up here.
  if (system === 1) {
    return (
      <SurveyEnd picture={IcThumb} title={language.thankParticipant} text={language.satisfaction_1}>
        <SideButton title={language.ok} onPress={onClose} />
      </SurveyEnd>
    );
  }
  const [sorry, followUp, consult] = language.experience_1;
  // Compared with undefined because 0 is a real answer to the second question. Undefined means
  // that the first question was answered with 0.
  const isFirst = system === undefined;
  // After a bad first answer, "later" moves on to the second question. Once that is answered too,
  // `isFirst` is false and the same button closes the survey, so the user can't go round in
  // circles.
  return (
    <SurveyEnd picture={IcAppologize} title={sorry} text={isFirst ? followUp : consult}>
      <SideButton title={language.later} onPress={isFirst ? () => setPage('second') : onClose} />
      <FeedbackFormButton
        title={isFirst ? language.nextFollow : language.nextConsult}
        onPress={() => {
          // The survey is told to close first, then the form opens.
          onClose();
          openPage(isFirst ? 'followUpForm' : 'consultationForm');
        }}
      />
    </SurveyEnd>
  );
}

type QuestionProps = Props & {
  number: 1 | 2;
  title: string;
  choices: Choice[];
  /** The reply that ends the survey, so that the button reads "Done". */
  endsWith?: Choice['reply'];
  onAnswered: (reply: Choice['reply']) => void;
};

function Question({ number, title, choices, endsWith, onClose, onAnswered }: QuestionProps) {
  const [chosen, setChosen] = useState<Choice['reply']>();
  // Sends the choice and then advances. If the request throws, `onAnswered` isn't reached and the
  // question stays open with its choice intact.
  const [send] = useSingleFlight(async () => {
    // A plain truth test would wrongly skip reply 0.
    if (chosen === undefined) return;
    await TRACK_USER_EXPERIENCE_ACTION({ question_no: number, reply_id: chosen });
    onAnswered(chosen);
  });
  // Pressing the chosen answer again clears it, which disables the button. The title needs its
  // check for undefined: without `endsWith`, as in the first question, an empty choice would equal
  // it and the button would read "Done".
  return (
    <View style={styles.question}>
      <Icon name="x" size={16} label="done" onPress={onClose} container={styles.close} />
      <Text role="heading" style={TextStyles.semiBold4}>
        {title}
      </Text>
      {choices.map(({ face, text, reply }) => (
        <Touch
          key={reply}
          role="radio"
          aria-checked={chosen === reply}
          onPress={() => setChosen(chosen === reply ? undefined : reply)}
          style={[styles.choice, chosen === reply && styles.chosen]}
        >
          <LottieAnimation source={face} size={56} />
          <Text style={[TextStyles.semiBold, styles.text]}>{text}</Text>
        </Touch>
      ))}
      <SaveButton
        title={
          chosen !== undefined && chosen === endsWith ? language.modGlobal.done : language.modGlobal.next
        }
        disabled={chosen === undefined}
        onPress={send}
        containerStyle={styles.send}
      />
    </View>
  );
}

/**
 * Every choice has a border of 2, transparent until chosen, so selecting one doesn't shift the
 * layout.
 */
const styles = StyleSheet.create({
  question: { padding: SPACE.l, gap: SPACE.s },
  close: { alignSelf: 'flex-end', margin: -8 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    padding: SPACE.s,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: TRANSPARENT,
  },
  chosen: { borderColor: PRIMARY_COLOR, backgroundColor: BLUE_LIGHT },
  text: { flex: 1 },
  send: { height: 44, marginTop: SPACE.s },
});
