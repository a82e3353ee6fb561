/*
 * Gives external addresses a local counterpart. outsidePages builds one URL under /static/outside
 * for each name in PLACES, and outsidePage shows the title that belongs to the name in the call's
 * id.
 */
import type { Call, ServiceResponse } from '../engine/types';
import { escapeHtml, show } from './frame';

/**
 * The keys are both the names in the result of outsidePages and the last part of each URL, so a
 * renamed key changes both.
 */
const PLACES: Record<string, string> = {
  termsPage: 'Terms and conditions',
  privacyPage: 'Privacy policy',
  posStorePage: 'Zemtak POS in Google Play',
  posAppStorePage: 'Zemtak POS in the App Store',
  posWindowsPage: 'Zemtak POS for Windows',
  posWebPage: 'Zemtak POS in the browser',
  sellerCentrePage: 'Bukalapak Seller Center',
  supportChat: 'Live chat with the support',
  supportWhatsApp: 'WhatsApp chat with the support',
  feedbackOkay: 'Feedback: how can we get better?',
  feedbackUnhappy: 'Feedback: what went wrong?',
  followUpForm: 'Follow-up form',
  consultationForm: 'Consultation form',
  twilioSignUpPage: 'Sign up with the provider of messages',
  twilioNumbersPage: 'Find a phone number to send messages from',
  googleKeysPage: 'Keys for signing in with Google',
  googleLoginVideo: 'Video: signing in with Google',
};

/** Points each external URL in the settings to a local placeholder page. */
export const outsidePages = (origin: string) =>
  Object.fromEntries(Object.keys(PLACES).map((name) => [name, `${origin}/static/outside/${name}`]));

export const outsidePage = (call: Call): ServiceResponse => {
  // An id that isn't in the list still gets a page, under a general title.
  const title = PLACES[String(call.id)] ?? 'Outside';
  return show(
    'en',
    title,
    `<h1>${escapeHtml(title)}</h1><p class="muted">This page lies outside the app.</p>`,
  );
};
