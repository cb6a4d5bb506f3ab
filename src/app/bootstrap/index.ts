import '@platform/react';
import { LogBox } from 'react-native';

import { loadAppFonts } from '@context/shared/theme/loadAppFonts';
import { afterFirstPaint } from '@platform/firstPaint';
import { splash } from '@platform/splash';
import { preparePlatform } from '@platform/startup';
import { interceptUncaughtErrors } from '@platform/uncaughtErrors';

import { getInitialEnvironment } from '../environment';
import { startInitialUrlCapture } from '../initialUrl';
import { ignoreLogs, installConsoleCapture } from '../logging';
import { configurePushNotifications } from '../push';
import { appShell } from '../shell/appShell';
import { globalErrorHandler } from './globalErrorHandler';
import { installPolyfills } from './polyfills';

/** Everything that must be in place before the first screen renders. It runs once and waits for nothing. */
export function bootstrap(): void {
  splash.hold();
  // After a failure the root loads it again, and reports that.
  appShell.load().catch(() => undefined);
  installConsoleCapture();
  preparePlatform();
  installPolyfills();
  Object.assign(globalThis, { isSvgIconsTest: true, __TEST__: false });
  LogBox.ignoreLogs(ignoreLogs);
  // Before push, which hands over the notification that launched the app as soon as it is configured.
  startInitialUrlCapture();
  afterFirstPaint(configurePushNotifications);
  void getInitialEnvironment();
  void loadAppFonts();
  interceptUncaughtErrors(globalErrorHandler);
}
