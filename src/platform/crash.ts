import { wait } from '@/utils/values';

type ReportedUser = { name?: string; email?: string | null };

/** How long a dying app is held for its report. */
const LAST_WORDS = 2000;

let destination = { address: '', release: '' };
let user: ReportedUser = {};

/** Sends what has broken to the address of the settings; without one it does nothing. */
export async function reportError(error: unknown, fatal = false) {
  const { address, release } = destination;
  if (!address) return;
  const { message = String(error), stack } = Object(error) as Partial<Error>;
  await fetch(address, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ message, stack, fatal, release, user }),
  }).catch(() => undefined);
}

/** From now on, every error that nobody catches is reported. */
export function startCrashReports(address: string, release: string) {
  destination = { address, release };
  if (!address) return;
  const before = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    // The handler before this one ends the process, and with it a request that has not gone out yet.
    void Promise.race([reportError(error, isFatal), wait(LAST_WORDS)]).then(() => before(error, isFatal));
  });
}

/** Later reports carry this user. */
export function reportUser({ name, email }: ReportedUser) {
  user = { name: name ?? '', email: email ?? '' };
}
