/** The browser stands in for a device in development, where the console tells what broke. */
export const startCrashReports = (_to: string, _release: string) => undefined;
export const reportUser = (_user: { name?: string; email?: string | null }) => undefined;
export const reportError = async (_error: unknown, _fatal = false) => undefined;
