import type { Operation } from '@trpc/client';

import { maskSecrets } from '@core/safety';
import { consoleLog, hasProp } from '@core/utils';
import { settings } from '@platform/settings';

/** Follows each call in the developers' console. A store build keeps what members sent and got out of it. */
export function logCall({
  elapsedMs,
  input,
  path,
  result,
  type,
}: Operation & { elapsedMs?: number; result?: unknown }) {
  const details = settings.isReleaseBuild ? {} : { input };
  if (result instanceof Error) {
    const { cause, message, name } = result;
    const failure = {
      errorName: name,
      errorMessage: message,
      errorCause: cause,
      errorData: hasProp(result, 'data') && result.data,
    };
    consoleLog.error('RPC error details', maskSecrets({ operation: path, type, ...details, ...failure }));
  } else if (!settings.isReleaseBuild) {
    const answer = hasProp(result, 'result') ? { answer: result.result, elapsedMs } : details;
    consoleLog.debug(`RPC ${type} ${path}`, maskSecrets(answer));
  }
}
