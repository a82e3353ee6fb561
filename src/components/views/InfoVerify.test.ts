import type { ProfileRecord } from '@/state/records';
import { waitsFor } from './InfoVerify';

test.each<[ProfileRecord, ReturnType<typeof waitsFor>]>([
  [{ verified: 1 }, 'phone'],
  [{ otp: { status: '0' }, verified: 0 }, 'phone'],
  [{ otp: { status: '0' }, verified: 2 as never }, undefined],
  [{ otp: { status: '1' }, verified: 1 }, 'email'],
  [{ otp: { status: '1' }, verified: 0 }, undefined],
])('the profile %j waits for %s', (profile, missing) => expect(waitsFor(profile)).toBe(missing));
