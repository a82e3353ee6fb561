/** The ways in which the service sends a one-time code, by the number that it knows them under. */
export const CHANNEL = { sms: 1, call: 2, whatsapp: 3 } as const;

export type OtpChannel = (typeof CHANNEL)[keyof typeof CHANNEL];

/** A missed call tells the code by the end of its number. */
export const codeLength = (channel: OtpChannel) => (channel === CHANNEL.call ? 4 : 6);

/** Each with its name, a key of the dictionary where it needs translation, and what a switch to it is called. */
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
