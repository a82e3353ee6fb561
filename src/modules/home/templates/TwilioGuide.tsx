import { StyleSheet, Text, View } from 'react-native';
import { config } from '@/actions/ServiceFacade';
import { Fold, ImageScale, Shadowed } from '@/components/SharedComponents';
import { language, textOf, type TextKey } from '@/languages';
import { GRAY1, SPACE, TextStyles } from '@/theme';

type Step =
  | TextKey
  /** With the address of the page that it speaks of. */
  | { text: TextKey; page: 'twilioSignUpPage' | 'twilioNumbersPage' }
  /** The height of a picture for each point of width. */
  | { picture: string; ratio: number };

const PARTS: { title: TextKey; about: TextKey; steps: Step[] }[] = [
  {
    title: 'twilio_instruction_1',
    about: 'twilio_instruction_1_desc',
    steps: [
      { text: 'twilio_instruction_1_1', page: 'twilioSignUpPage' },
      { picture: 'twilio_signup2', ratio: 1 },
      'twilio_instruction_1_2',
      'twilio_instruction_1_3',
      'twilio_instruction_1_4',
      { picture: 'twilio_smsveri', ratio: 0.5 },
      'twilio_instruction_1_5',
    ],
  },
  {
    title: 'twilio_instruction_2',
    about: 'twilio_instruction_2_desc',
    steps: [{ picture: 'twilio_consoledash2', ratio: 0.5 }],
  },
  {
    title: 'twilio_instruction_3',
    about: 'twilio_instruction_3_desc',
    steps: [
      { text: 'twilio_instruction_3_1', page: 'twilioNumbersPage' },
      'twilio_instruction_3_2',
      { picture: 'twilio_searchnumber2', ratio: 0.5 },
      'twilio_instruction_3_3',
      'twilio_instruction_3_4',
      'twilio_instruction_3_5',
      { picture: 'twilio_fromnumber2', ratio: 0.52 },
      'twilio_instruction_3_6',
    ],
  },
  {
    title: 'twilio_instruction_4',
    about: 'twilio_instruction_4_desc',
    steps: [
      'twilio_instruction_4_1',
      'twilio_instruction_4_2',
      { picture: 'twilio_permission', ratio: 0.7 },
      'twilio_instruction_4_3',
    ],
  },
];

/** How to get an account with the provider, step by step. */
export const TwilioGuide = () => (
  <Shadowed style={styles.card}>
    <View style={styles.fold}>
      <Fold title={language.twilio_instructions}>
        {PARTS.map(({ title, about, steps }) => (
          <View key={title} style={styles.part}>
            <Text style={TextStyles.bold}>{textOf(title)}</Text>
            <Text style={TextStyles.regular14GreyDark}>{textOf(about)}</Text>
            {steps.map((step) => (
              <GuideStep key={JSON.stringify(step)} step={step} />
            ))}
          </View>
        ))}
      </Fold>
    </View>
  </Shadowed>
);

function GuideStep({ step }: { step: Step }) {
  const { guideImages } = config.settings;
  if (typeof step === 'object' && 'picture' in step) {
    const uri = `${guideImages}/admin/img/admin/${step.picture}.png`;
    return guideImages ? <ImageScale source={{ uri }} ratio={step.ratio} style={styles.picture} /> : null;
  }
  const { text, page } = typeof step === 'object' ? step : { text: step, page: undefined };
  const address = page && config.settings[page];
  return (
    <View style={styles.step}>
      <Text style={TextStyles.regular}>•</Text>
      <Text selectable style={[TextStyles.regular, styles.text]}>
        {textOf(text)}
        {address ? ` (${address})` : ''}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, paddingHorizontal: SPACE.l, overflow: 'hidden' },
  // The line between folds has no neighbour here.
  fold: { marginTop: -1 },
  part: { gap: SPACE.s, marginBottom: SPACE.s },
  step: { flexDirection: 'row', gap: SPACE.s },
  text: { flex: 1 },
  picture: { borderWidth: 1, borderColor: GRAY1 },
});
