import type { ProfileRecord } from '@/state/records';
import { pendingVerification } from './InfoVerify';

test.each<[ProfileRecord, ReturnType<typeof pendingVerification>]>([
  [{ verified: 1 }, 'phone'],
  [{ otp: { status: '0' }, verified: 0 }, 'phone'],
  [{ otp: { status: '0' }, verified: 2 as never }, undefined],
  [{ otp: { status: '1' }, verified: 1 }, 'email'],
  [{ otp: { status: '1' }, verified: 0 }, undefined],
])('the profile %j waits for %s', (profile, missing) => expect(pendingVerification(profile)).toBe(missing));
