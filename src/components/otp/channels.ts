/** The service's ids for the channels that a one-time code is sent through. */
export const CHANNEL = { sms: 1, call: 2, whatsapp: 3 } as const;

export type OtpChannel = (typeof CHANNEL)[keyof typeof CHANNEL];

/** For a missed call, the code is the last four digits of the calling number. */
export const codeLength = (channel: OtpChannel) => (channel === CHANNEL.call ? 4 : 6);

/**
 * `name` is a brand name or a text key; `label` is the text key of the button that switches to the channel.
 */
export const channels = [
  {
    channel: CHANNEL.whatsapp,
    name: 'WhatsApp',
    label: 'verifyWhatsapp',
    icon: { name: 'whatsapp', source: 'mci' },
  },
  { channel: CHANNEL.call, name: 'call', label: 'verifyCall', icon: { name: 'phone-call' } },
  { channel: CHANNEL.sms, name: 'SMS', label: 'verifySMS', icon: { name: 'message-square' } },
] as const;
