/**
 * Decides whether a path works without a store in the URL. The space-separated lists become one
 * array of base paths, and a path passes if it equals one or continues it after a slash: "/user/5"
 * passes, "/users" does not.
 */
const SIGN_IN =
  'login logout register register-v2 resendotp verifyotp send-otp-register-v2 verify-otp-register-v2 resend password';
const ACCOUNT = 'user myprofile store newstore register-create-store storebyurl store-detail on-hold-balance';
const LOOKUPS =
  'contactperson partner/code businesstype getcountry getstate getcity getdays billings/paymentmode';
const PAGES =
  'whatsnew whatsnewlist whatsnew-mobile outside reports-mobile reports-tenant-mobile reportfile recaptcha courier-tracking';

const PATHS = [SIGN_IN, ACCOUNT, LOOKUPS, PAGES].flatMap((group) => group.split(' '));

/** Every other path is refused unless the URL names a store. */
export const isStoreless = (path: string) => PATHS.some((base) => `${path}/`.startsWith(`/${base}/`));
