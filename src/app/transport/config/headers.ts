/*
 * Builds the headers that the service configurations share. Both functions make a fresh
 * transactionid at each call, so a result belongs to one request and should not be kept for
 * another.
 */
import { Environment } from '@core/models';
import { randomId } from '@platform/crypto';
import { device } from '@platform/device';
import { system } from '@platform/system';

import type { TransportAppState, TransportHost } from '../TransportHost';

/**
 * Only these environments are sent the record-or-play header.
 */
const RECORDING_ENVIRONMENTS: readonly Environment[] = [Environment.DEV, Environment.SIT, Environment.UAT];

export function getSharedHeaders({ environment, recordOrPlayMode }: TransportAppState): Record<string, string> {
  const isRecorded = recordOrPlayMode && RECORDING_ENVIRONMENTS.includes(environment);
  // Spreading undefined or false adds nothing, so the header is left out altogether when it does
  // not apply.
  return { transactionid: randomId(), ...(isRecorded && { 'meta-recordandplay': recordOrPlayMode }) };
}

/** How the app introduces itself to the commercial and the public back end. */
export function getClientHeaders(host: TransportHost): Record<string, string> {
  // The locale's first hyphen becomes an underscore below: "en-US" is sent as "en_US".
  const { appLanguage, appLocale } = host.state.current;
  const { appVersion, osName, osVersion, osBuildId } = device;
  return {
    accept: 'application/json',
    'accept-language': appLanguage,
    'content-type': 'application/json',
    'meta-senderapp': 'one-tavrin',
    'meta-locale': appLocale.replace('-', '_'),
    'meta-consumer': system.os,
    'meta-sessionid': host.getLogsSessionId(),
    'meta-version': appVersion,
    'meta-osversion': osVersion,
    transactionid: randomId(),
    'user-agent': `TavrinHealth/${appVersion} (${osName} ${osVersion}; Build/${osBuildId})`,
  };
}
