import { LogBox } from 'react-native';
import { startCrashReports } from '@/platform/crash';
import { appVersion } from '@/platform/device';
import { config } from '@/services/config';
import { PushNotificationService } from './PushNotificationService';
import { VersionCheckService } from './VersionCheckService';

/** What runs once for each start of the app's process, whether or not it shows anything. */
export function StartServices() {
  startCrashReports(config.settings.crashReportUrl, appVersion);
  void PushNotificationService.configure();
  void VersionCheckService.listen();
  LogBox.ignoreLogs(['`useNativeDriver` is not supported']);
}
