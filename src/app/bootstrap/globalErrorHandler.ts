import { withTimeout } from '@core/errors';
import { consoleLog } from '@core/utils';
import { settings } from '@platform/settings';
import type { UncaughtErrorHandler } from '@platform/uncaughtErrors';

import { maskError, syncLogRequestToSecureStorage } from '../logging';

const SAVE_TIME_LIMIT = 3000;

/** The previous handler may end the process, so the logs are saved first. It runs however the save turns out. */
export function globalErrorHandler(previous: UncaughtErrorHandler): UncaughtErrorHandler {
  return (error, isFatal) => {
    void withTimeout({ name: 'saveLogs', timeout: SAVE_TIME_LIMIT }, syncLogRequestToSecureStorage)
      .catch(consoleLog.warn)
      // The system's own crash report takes the message as it is.
      .then(() => previous(settings.isReleaseBuild ? maskError(error) : error, isFatal));
  };
}
