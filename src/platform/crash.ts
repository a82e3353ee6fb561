type ReportedUser = { id?: unknown; name?: string; email?: string };

let address = '';
let user: ReportedUser = {};

/** Sends what breaks the app to the address of the settings; without one it does nothing. */
export function startCrashReports(to: string, release: string) {
  address = to;
  if (!address) return;
  const before = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error: Error, isFatal?: boolean) => {
    const report = { message: error?.message, stack: error?.stack, fatal: Boolean(isFatal), release, user };
    fetch(address, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(report),
    }).catch(() => undefined);
    before?.(error, isFatal);
  });
}

/** Later reports carry this user. */
export function reportUser({ name = '', email = '' }: ReportedUser) {
  user = { ...user, name, email };
}
