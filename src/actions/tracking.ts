import { read, readList, write } from '@/services/factories';
import type { Endpoint } from '@/services/endpoint';
import type { Id } from '@/state/records';

type Entry = Record<string, unknown>;

/** Posts one setting to the given endpoint; the caller reports the result. */
export const POST_UPDATE_ACTION = (endpoint: Endpoint, body: Entry, id?: Id) =>
  write<Entry, Entry>('POST', endpoint, { overlay: false, fail: 'nowhere' })(body, id);

const unheard = { fail: 'nowhere', isBackground: true } as const;
const logged = { overlay: false, fail: 'log' } as const;

export const CHECK_USER_SATISFACTION_ACTION = read<{ can_take_survey?: boolean | 0 | 1 }>(
  'USER_SATISFACTION_CHECK',
  { ...unheard, ifMissing: {} },
);
export const TRACK_USER_SATISFACTION_ACTION = write<unknown, { response: Id }>(
  'POST',
  'USER_SATISFACTION_TRACK',
  logged,
);

export const GET_CSI_QUESTION_ACTION = read<Entry>('CSI_QUESTION', unheard);
export const TRACK_USER_EXPERIENCE_ACTION = write<unknown, { question_no: 1 | 2; reply_id: Id }>(
  'POST',
  'CSI_QUESTION',
  logged,
);

type PromotorCheck = { status_available_submission?: boolean | 0 | 1 };
export const CHECK_USER_NET_PROMOTOR_SCORE_ACTION = read<PromotorCheck>('NET_PROMOTOR_SCORE_CHECK', {
  ...unheard,
  pick: (body) => body as PromotorCheck,
});
export const GET_NET_PROMOTOR_QUESTION_ACTION = readList<Entry>('NET_PROMOTOR_SCORE_LIST_QUESTION', unheard);

export const SEND_EMAIL_ORDER_ACTION = write<unknown, { order_id: Id; email_type_id: Id; type: 'O' }>(
  'POST',
  'SEND_EMAIL_ORDER',
  { done: 'email_sent' },
);
