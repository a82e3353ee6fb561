import { Guide, type GuideStep } from '@/components/SharedComponents';
import { language } from '@/languages';

const STEPS: GuideStep[] = [
  {
    title: 'twilio_instruction_1',
    lines: [
      'twilio_instruction_1_desc',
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
    lines: ['twilio_instruction_2_desc', { picture: 'twilio_consoledash2', ratio: 0.5 }],
  },
  {
    title: 'twilio_instruction_3',
    lines: [
      'twilio_instruction_3_desc',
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
    lines: [
      'twilio_instruction_4_desc',
      'twilio_instruction_4_1',
      'twilio_instruction_4_2',
      { picture: 'twilio_permission', ratio: 0.7 },
      'twilio_instruction_4_3',
    ],
  },
];

export const TwilioGuide = () => <Guide title={language.twilio_instructions} steps={STEPS} />;
