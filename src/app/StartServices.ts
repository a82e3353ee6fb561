import { startCrashReports } from '@/platform/crash';
import { appVersion } from '@/platform/device';
import { config } from '@/services/config';

/** What runs once for each start of the app's process, whether or not it shows anything. */
export function StartServices() {
  startCrashReports(config.settings.crashReportUrl, appVersion);
}
