import { ok, refuse } from '../engine/responses';
import { special, table } from '../engine/declare';
import { Refusal, type Call, type Row, type ServiceResponse } from '../engine/types';
import { storeUpload, OWN_ORIGIN } from '../engine/uploads';
import { newUser } from '../seed/users';

const CODE = '123456';
const CHANNELS: Record<string, string> = { 1: 'SMS', 2: 'Call', 3: 'WhatsApp' };
const CALLER = '02150';

const signedIn = (call: Call): Row => {
  if (!call.user.id) throw new Refusal(401, 'Unauthenticated.');
  return call.user;
};

let lastToken = 0;

/** The tokens go at the top level of the body. A new refresh token invalidates the previous one. */
function openSession(call: Call, user: Row, extra: Row = {}): ServiceResponse {
  const stamp = `${user.id}-${call.db.clock().getTime().toString(36)}-${++lastToken}`;
  const session = { user_id: user.id, access_token: `access-${stamp}`, refresh_token: `refresh-${stamp}` };
  call.db.insert('session', session);
  const { access_token, refresh_token } = session;
  return {
    status: 200,
    body: { status: 200, token_type: 'Bearer', expires_in: 86400, access_token, refresh_token, ...extra },
  };
}

function login(call: Call): ServiceResponse {
  const { grant_type, username, password, refresh_token, client_id, client_secret } = call.body;
  if (!client_id || !/^\w{40}$/.test(client_secret ?? '')) return refuse(401, 'Client authentication failed');
  const sessions = call.rows('session');
  if (grant_type === 'refresh_token') {
    const old = sessions.findIndex((row) => row.refresh_token === refresh_token);
    if (old < 0)
      return refuse(
        401,
        call.say(
          'Sesi Anda telah berakhir, silakan masuk kembali',
          'Your session has ended, please sign in again',
        ),
      );
    const [session] = sessions.splice(old, 1);
    return openSession(call, call.db.get('user', session!.user_id));
  }
  const name = String(username ?? '')
    .trim()
    .toLowerCase();
  const user = call.rows('user').find((row) => row.email === name && row.password === password);
  if (!user) return refuse(401, call.say('Email atau kata sandi salah', 'Wrong e-mail or password'));
  return openSession(call, user);
}

/** Nothing is sent: the code is printed to the console and exposed to tests. */
function sendCode(call: Call, to: string): Row {
  const channel = String(call.body.use_otp_type ?? 1);
  const code = channel === '2' ? CODE.slice(-4) : CODE;
  call.db.codes.push({ channel: CHANNELS[channel] ?? 'SMS', to, code, time: call.db.now() });
  return channel === '2' ? { token: CALLER, to } : { token: `code-${call.db.codes.length}`, to };
}

function checkCode(call: Call) {
  const typed = String(call.body.otp ?? call.body.code ?? '');
  if (typed !== CODE && typed !== CODE.slice(-4) && typed !== CALLER + CODE.slice(-4)) {
    throw new Refusal(422, call.say('Kode verifikasi salah', 'The verification code is wrong'));
  }
}

function register(call: Call): ServiceResponse {
  const { email, name, password, phone, mobile } = call.body;
  const address = String(email ?? '')
    .trim()
    .toLowerCase();
  if (call.rows('user').some((row) => row.email === address)) {
    return refuse(422, call.say('Email sudah terdaftar', 'This e-mail is already registered'));
  }
  const number = phone ?? mobile;
  const user = call.db.insert(
    'user',
    newUser({ email: address, name, password, phone: number, mobile: number, otp: { status: 0 } }),
  );
  const data = call.path === '/register' ? sendCode(call, number) : { id: user.id };
  return openSession(call, user, { data });
}

function verify(call: Call): ServiceResponse {
  const user = signedIn(call);
  checkCode(call);
  user.otp = { status: 1 };
  return ok({ id: user.id, phone: user.phone });
}

const hidden = ({ password: _password, pending: _pending, ...user }: Row): Row => user;

/** The phone's verification status is a string in the profile, but a number in the user record. */
export function profileOf(call: Call): Row {
  const user = signedIn(call);
  const identity: Row = user.data_sensitive ?? {};
  const parts = [
    user.name,
    user.email,
    user.phone,
    identity.birthday,
    identity.number_ktp,
    identity.img_ktp,
    identity.img_selfie,
  ];
  return {
    ...hidden(user),
    otp: { status: String(user.otp.status) },
    completed_data: { total_data: parts.length, total_data_filled: parts.filter(Boolean).length },
  };
}

function changePassword(call: Call): ServiceResponse {
  const { password_new, password_new_confirmation } = call.body;
  confirmPassword(call);
  if (password_new !== password_new_confirmation)
    return refuse(422, call.say('Konfirmasi kata sandi tidak sama', 'The passwords differ'));
  call.user.pending = { password: password_new };
  return ok(sendCode(call, call.user.phone), { message: sent(call) });
}

function changePhone(call: Call): ServiceResponse {
  const { mobile, password } = call.body;
  if (password) confirmPassword(call);
  call.user.pending = { phone: mobile, mobile };
  return ok(sendCode(call, mobile), { message: sent(call) });
}

const sent = (call: Call) => call.say('Kode verifikasi telah dikirim', 'The verification code has been sent');

function saveIdentity(call: Call): ServiceResponse {
  const user = signedIn(call);
  const { img_selfie, img_ktp, img_npwp, ...rest } = call.body;
  const address = (name: unknown) =>
    name ? `${OWN_ORIGIN}/uploads/v/${String(name).split('/').pop()}` : null;
  const identity = {
    ...rest,
    img_selfie: address(img_selfie),
    img_ktp: address(img_ktp),
    img_npwp: address(img_npwp),
  };
  user.data_sensitive = { ...identity, fbirthday: rest.birthday ?? '' };
  return ok(user.data_sensitive);
}

export function confirmPassword(call: Call) {
  if (signedIn(call).password !== call.body.password)
    throw new Refusal(422, call.say('Kata sandi salah', 'Wrong password'));
}

export const session = [
  special('POST /login', login),
  special('POST /logout', (call) => {
    signedIn(call);
    const token = call.headers.authorization?.replace('Bearer ', '');
    const rows = call.rows('session');
    const index = rows.findIndex((row) => row.access_token === token);
    rows.splice(index, 1);
    return ok({});
  }),
  special('POST /register', register),
  special('POST /register-v2', register),
  special('POST /resendotp', (call) => ok(sendCode(call, signedIn(call).phone))),
  special('POST /send-otp-register-v2', (call) => ok(sendCode(call, signedIn(call).phone))),
  special('POST /verifyotp', verify),
  special('POST /verify-otp-register-v2', verify),
  special('POST /password/create', (call) =>
    call.rows('user').some((row) => row.email === String(call.body.email).toLowerCase())
      ? ok({}, { message: call.say('Periksa email Anda', 'Check your e-mail') })
      : refuse(404, call.say('Email tidak terdaftar', 'This e-mail is not registered')),
  ),
  special('POST /resend/activate', () => ok({})),

  special('GET /user', (call) => ok(hidden(signedIn(call)))),
  special('GET /myprofile', (call) => ok(profileOf(call))),
  special('PUT /myprofile', (call) => {
    Object.assign(signedIn(call), call.body);
    return ok(profileOf(call));
  }),
  special('POST /myprofile/upload', (call) => {
    const file = storeUpload(call);
    signedIn(call).photo = file.url;
    return ok([file]);
  }),
  special('POST /myprofile/changephone/resendotp', changePhone),
  special('POST /myprofile/changepassword/resendotp', changePassword),
  special('POST /myprofile/verifyotp', (call) => {
    checkCode(call);
    const { pending, ...user } = signedIn(call);
    Object.assign(call.user, pending, { otp: { status: 1 }, pending: undefined });
    return ok({ id: user.id });
  }),
  special('POST /settlement/account/cekpassword', (call) => {
    confirmPassword(call);
    return ok({ valid: true });
  }),
  special('GET /userdatasensitive', (call) => ok(signedIn(call).data_sensitive)),
  special('POST /userdatasensitive', saveIdentity),
  special('POST /upload-userdatasensitive', (call) => ok([storeUpload(call)])),

  table('/contactperson'),
  table('/partner/code', { search: ['code', 'name'] }),
];
