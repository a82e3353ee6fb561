import { load, perform, read, upload, write, type ActionOptions, type Prepared } from '@/services/factories';
import { dispatch, store } from '@/state';
import type { Id, ProfileRecord, UserRecord } from '@/state/records';
import { setProfile, setUser } from '@/state/setters';

export type StoredFile = { file_name: string; photo_md?: string | null };
export type SensitiveData = {
  birthday: string | null;
  gender: Id | null;
  last_education: Id | null;
  is_company: 1;
  img_selfie: string;
  img_ktp: string;
  img_npwp: string;
  number_ktp: string | null;
  number_npwp: string | null;
};
type PhoneChange = { mobile: string; use_otp_type: number; password?: string };
type PasswordChange = {
  password: string;
  password_new: string;
  password_new_confirmation: string;
  use_otp_type: number;
};

const quiet = { fail: 'toast' } as const;
const saved = { overlay: true, fail: 'toast' } as const;

export const GET_PROFILE_ACTION = load<ProfileRecord>('PROFILE', setProfile, quiet);
/** Leaves what the screens show as it is. */
export const READ_PROFILE_ACTION = read<ProfileRecord>('PROFILE', quiet);

export const GET_USER_RECORD = read<UserRecord>('USER', {
  ...quiet,
  after: async (user) => {
    dispatch(setUser(user));
    await GET_PROFILE_ACTION();
  },
});

const reloadUser = { after: () => void GET_USER_RECORD() };

const statusOf = async (result: Promise<{ status: boolean }>) => (await result).status;

const checkPassword = write<unknown, { password: string }>('POST', 'CHECK_PASSWORD', {
  ...saved,
  storesNothing: true,
});
export const CHECK_PASSWORD_ACTION = (body: { password: string }) => statusOf(checkPassword(body));

const updateProfile = write<unknown, { name: string }>('PUT', 'PROFILE', {
  onlyChanges: true,
  overlay: false,
  ...quiet,
  ...reloadUser,
});
export const UPDATE_PROFILE_ACTION = (changes: { name: string }) => statusOf(updateProfile(changes));

// Awaits the user reload, or the old picture would flash back.
const uploadPhoto = upload('PROFILE_UPLOAD', { after: () => GET_USER_RECORD() });
export const UPLOAD_PHOTO_ACTION = (form: FormData) => statusOf(uploadPhoto(form));

export const POST_USER_DATA_SENSITIVE_ACTION = write<unknown, Prepared<SensitiveData>>(
  'POST',
  'USER_DATA_SENSITIVE',
  { ...saved, ...reloadUser, done: 'success' },
);

export const UPLOAD_USER_DATA_SENSITIVE_ACTION = upload<StoredFile[]>('UPLOAD_DATA_SENSITIVE', {
  ...saved,
  ifMissing: [],
  storesNothing: true,
});

const codeSent: ActionOptions<{ token?: string }> = { ...saved, done: (body) => body.message, ifMissing: {} };
export const CHANGE_PHONE_ACTION = write<{ token?: string }, PhoneChange>('POST', 'SEND_OTP_PHONE', codeSent);
export const CHANGE_PASSWORD_ACTION = write<{ token?: string }, PasswordChange>(
  'POST',
  'SEND_OTP_PASSWORD',
  codeSent,
);

export const VERIFY_OTP_UPDATE_ACTION = write<unknown, { otp: string; token?: string }>(
  'POST',
  'VERIFY_OTP_UPDATE',
  { ...saved, ...reloadUser, done: 'verify_success' },
);

export const SEND_EMAIL_VERIFICATION_ACTION = () =>
  perform({
    name: 'SEND_EMAIL_VERIFICATION_ACTION',
    method: 'POST',
    endpoint: 'EMAIL_VERIFY',
    body: { email: store.getState().auth.user.email },
    ...saved,
    done: 'verification_email_sent',
  });
