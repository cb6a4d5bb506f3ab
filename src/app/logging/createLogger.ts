/*
 * Builds the logger of one business context from four transports and a callback for the metadata.
 * AppLogger runs the callback once for an entry that some transport wants, so the transports share
 * one logId. The result is spread after the caller's data, so business or username from here
 * replaces a caller's field of the same name.
 */
import type { Logger } from '@core/host';
import type { MemberContext } from '@core/models';
import { appState } from '@platform/appState';
import { randomId } from '@platform/crypto';

import { AppLogger } from './AppLogger';
import type { RemoteLogQueue } from './RemoteLogQueue';
import { ConsoleTransport } from './transports/ConsoleTransport';
import { CrashlyticsTransport } from './transports/CrashlyticsTransport';
import { DebugMenuTransport } from './transports/DebugMenuTransport';
import { LogServiceTransport } from './transports/LogServiceTransport';
import type { RemoteTransportConfig, RemoteTransportHost } from './transports/RemoteTransport';

interface LoggerHost extends RemoteTransportHost {
  readonly state: { readonly current: { memberContext: MemberContext } };
}

// How a session ended is worth knowing even when nothing went wrong.
const REMOTE_CONFIG: RemoteTransportConfig = { level: 'warn', filterConfig: { session: 'info' } };

export function createLogger(host: LoggerHost, queue: RemoteLogQueue): Logger {
  const transports = [
    new ConsoleTransport(),
    new DebugMenuTransport(),
    new CrashlyticsTransport(host, REMOTE_CONFIG),
    new LogServiceTransport(host, REMOTE_CONFIG, queue),
  ];
  return new AppLogger(transports, () => {
    // Read for each entry and not once at creation, so an entry written after login carries the
    // member who is current by then.
    const { business, profile, username } = host.state.current.memberContext;
    return {
      applicationState: appState.current(),
      business,
      logId: randomId(),
      ...(profile?.primaryId && { mbrUid: profile.primaryId }),
      ...(username && { username }),
    };
  });
}
