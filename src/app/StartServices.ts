import { LogBox } from 'react-native';
import { startCrashReports } from '@/platform/crash';
import { appVersion } from '@/platform/device';
import { config } from '@/services/config';
import { watchResume } from '@/services/resume';
import { PushNotificationService } from './PushNotificationService';
import { VersionCheckService } from './VersionCheckService';

/** Runs once per process start, including headless starts. */
export function StartServices() {
  startCrashReports(config.settings.crashReportUrl, appVersion);
  void PushNotificationService.configure();
  void VersionCheckService.listen();
  watchResume();
  LogBox.ignoreLogs(['`useNativeDriver` is not supported']);
}
