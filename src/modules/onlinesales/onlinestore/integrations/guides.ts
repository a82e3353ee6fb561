import type { GuideStep } from '@/components/SharedComponents';

/** Steps for adding the shop to a Facebook app and finding the app's id. */
const facebookApp: GuideStep[] = [
  {
    title: 'facebook_app_intruction_4',
    lines: [
      'facebook_app_intruction_4_desc',
      { picture: 'help_facebook_app_add_platform', ratio: 0.46 },
      'facebook_app_intruction_4_1',
      { picture: 'help_facebook_app_website', ratio: 0.68 },
    ],
  },
  {
    title: 'facebook_app_intruction_5',
    lines: ['facebook_app_intruction_5_desc', { picture: 'help_facebook_app_id', ratio: 0.33 }],
  },
];

export const facebookLogin: GuideStep[] = [
  { title: 'facebook_app_intruction_1', lines: ['facebook_app_intruction_1_desc'] },
  {
    title: 'facebook_app_intruction_2',
    lines: [
      'facebook_app_intruction_2_desc',
      'facebook_app_intruction_2_1',
      { picture: 'help_facebook_app_register', ratio: 0.58 },
    ],
  },
  {
    title: 'facebook_app_intruction_3',
    lines: [
      'facebook_app_intruction_3_desc',
      { picture: 'help_facebook_app_add', ratio: 0.56 },
      'facebook_app_intruction_3_1',
      { picture: 'help_facebook_app_name', ratio: 0.56 },
      'facebook_app_intruction_3_2',
      { picture: 'help_facebook_app_category', ratio: 0.4 },
      'facebook_app_intruction_3_3',
      { picture: 'help_facebook_app_skip', ratio: 0.57 },
    ],
  },
  ...facebookApp,
];

export const facebookPixel: GuideStep[] = [
  { title: 'facebook_pixel_intruction_1', lines: ['facebook_pixel_intruction_1_desc'] },
  {
    title: 'facebook_pixel_intruction_2',
    lines: ['facebook_pixel_intruction_2_desc', { picture: 'help_facebook_pixel_page', ratio: 0.58 }],
  },
  {
    title: 'facebook_pixel_intruction_3',
    lines: [
      'facebook_pixel_intruction_3_desc',
      { picture: 'help_facebook_pixel_create', ratio: 0.75 },
      'facebook_pixel_intruction_3_1',
      { picture: 'help_facebook_pixel_setup', ratio: 0.73 },
      'facebook_pixel_intruction_3_2',
      { picture: 'help_facebook_pixel_email', ratio: 0.57 },
      'facebook_pixel_intruction_3_3',
      { picture: 'help_facebook_pixel_copy', ratio: 0.34 },
    ],
  },
  ...facebookApp,
];

export const facebookStore: GuideStep[] = [
  {
    title: 'facebook_store_instruction_1',
    lines: [
      'facebook_store_instruction_1_1',
      { picture: 'help_fb_page', ratio: 0.58 },
      'facebook_store_instruction_1_2',
      'facebook_store_instruction_1_3',
      'facebook_store_instruction_1_4',
      'facebook_store_instruction_1_5',
    ],
  },
  {
    title: 'facebook_store_instruction_2',
    lines: [
      'facebook_store_instruction_2_1',
      'facebook_store_instruction_2_2',
      { picture: 'help_fb_page_add', ratio: 0.58 },
      'facebook_store_instruction_2_3',
    ],
  },
  {
    title: 'facebook_store_instruction_3',
    lines: ['facebook_store_instruction_3_1', { picture: 'help_fb_page_view', ratio: 0.58 }],
  },
];

export const mailChimp: GuideStep[] = [
  { title: 'mailchimp_intruction_1', lines: ['mailchimp_intruction_1_desc'] },
  { title: 'mailchimp_intruction_2', lines: ['mailchimp_intruction_2_desc'] },
];

export const googleAnalytics: GuideStep[] = [
  { title: 'google_analytics_intruction_1', lines: ['google_analytics_intruction_1_desc'] },
  { title: 'google_analytics_intruction_2', lines: ['google_analytics_intruction_2_desc'] },
  {
    title: 'google_analytics_intruction_3',
    lines: [
      'google_analytics_intruction_3_desc',
      { picture: 'help_google_analytics_code', ratio: 0.5 },
      'google_analytics_intruction_3_1',
      'google_analytics_intruction_3_2',
    ],
  },
];

export const googleLogin: GuideStep[] = [
  { title: 'google_login_instruction_1', lines: [] },
  {
    title: 'google_login_instruction_2',
    lines: [
      { link: 'googleKeysPage' },
      'google_login_instruction_2_2',
      'google_login_instruction_2_3',
      'google_login_instruction_2_4',
      'google_login_instruction_2_5',
      'google_login_instruction_2_6',
      'google_login_instruction_2_7',
      'google_login_instruction_2_8',
    ],
  },
  { title: 'google_login_instruction_3', lines: [{ link: 'googleLoginVideo' }] },
];

export const chatWidget: GuideStep[] = [
  {
    title: 'widget_chat_intruction_1',
    lines: ['widget_chat_intruction_1_desc', { picture: 'help_zopim_signup', ratio: 0.6 }],
  },
  {
    title: 'widget_chat_intruction_2',
    lines: [
      'widget_chat_intruction_2_desc',
      { picture: 'help_zopim_code', ratio: 0.55 },
      'widget_chat_intruction_2_1',
      { heading: 'widget_chat_intruction_2_2_1' },
      'widget_chat_intruction_2_2_2',
      { heading: 'widget_chat_intruction_2_3_1' },
      'widget_chat_intruction_2_3_2',
    ],
  },
];
