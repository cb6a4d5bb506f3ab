/*
 * Decides whether the app may open. It sets up certificate pinning, loads remote configuration and
 * public features together, pins again with what has arrived, and then judges the operating system
 * version and the outage switch. The order matters: the configuration that is fetched also carries
 * the pins for the calls after it.
 */
import { consoleLog, semanticVersionCompare } from '@core/utils';
import { device } from '@platform/device';
import { remoteConfig } from '@platform/remoteConfig';
import { system } from '@platform/system';

import type { BusinessContext } from '../../business/BusinessContext';
import { bundleLoadStart } from '../../logging';
import { AppStatus } from '../../state';
import { firebaseCertsToPinningOptions, setRemoteCerts, setUpPinning } from '../../transport';
import { getPublicFeaturesLoader, loadRemoteConfig } from './loaders';

export interface StartUpResult {
  appStatus: AppStatus;
  isOperatingSystemNotSupported?: boolean;
  latestAvailableAppVersion?: string;
}

/** The keys of remote configuration that start-up reads. */
type RemoteKey =
  /** "true" closes the app during an outage. */
  | 'appUnavailable'
  /** JSON: each host's list of "sha256/…" pins. */
  | 'certificatePins'
  | 'latestAppVersion'
  | 'minimumAndroidVersion'
  | 'minimumIosVersion';

/**
 * Looks the value up afresh on each call, so the same key can give another answer after the fetch.
 */
const remoteValue = (key: RemoteKey) => remoteConfig.getAll()[key]?.asString();

function pinCertificates({ environment }: BusinessContext): Promise<void> {
  try {
    // Missing pins are read as an empty table. If parsing or conversion throws, `setRemoteCerts`
    // is not reached, and the certificates set before stay.
    setRemoteCerts(firebaseCertsToPinningOptions(JSON.parse(remoteValue('certificatePins') ?? '{}')));
  } catch (error) {
    consoleLog.warn('The remote certificate pins are malformed', error);
  }
  // Runs after malformed pins too, so bad remote data does not stop start-up here.
  return setUpPinning(environment);
}

/** Never rejects. */
export async function startUp(businessContext: BusinessContext): Promise<StartUpResult> {
  try {
    // No call leaves unpinned: the first ones go with the pins of the last run, until new ones have arrived.
    await pinCertificates(businessContext);
    // Neither promise rejects on a failed or slow call, so the app goes on with the values it
    // already has.
    await Promise.all([loadRemoteConfig(), getPublicFeaturesLoader(businessContext)()]);
    await pinCertificates(businessContext);
    businessContext.logger.info('App started', { startUpMs: Date.now() - bundleLoadStart });

    // Each platform has its own minimum. With a minimum of 15.0, version 14.8 compares below zero
    // and is refused, while 15.0 itself passes; with no minimum the check is skipped.
    const minimumVersion = remoteValue(system.isIOS ? 'minimumIosVersion' : 'minimumAndroidVersion');
    const isOperatingSystemNotSupported =
      !!minimumVersion && semanticVersionCompare(device.osVersion, minimumVersion) < 0;
    const isUnavailable = isOperatingSystemNotSupported || remoteValue('appUnavailable') === 'true';
    return {
      appStatus: isUnavailable ? AppStatus.ERROR : AppStatus.READY,
      isOperatingSystemNotSupported,
      latestAvailableAppVersion: remoteValue('latestAppVersion'),
    };
  } catch (error) {
    // Anything thrown above ends as the `ERROR` status, which callers handle like an outage.
    businessContext.logger.error('App start-up failed', { error, remote: true });
    return { appStatus: AppStatus.ERROR };
  }
}
