/** No-ops: the browser is for development, where errors show in the console. */
export const startCrashReports = (_to: string, _release: string) => undefined;
export const reportUser = (_user: { name?: string; email?: string | null }) => undefined;
export const reportError = async (_error: unknown, _fatal = false) => undefined;
