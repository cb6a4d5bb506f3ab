import type { ServiceProvider } from '@core/service';
import { consoleLog, getStringProp } from '@core/utils';
import { device } from '@platform/device';
import { keychain } from '@platform/keychain';
import { system } from '@platform/system';

import { storage, StorageNamespace } from '../storage';
import { PUSH_REGISTER_DEVICE, UPDATE_PUSH_REGISTERED_DEVICE } from './endpoints';
import { mcidOf, type PushHost } from './PushHost';

const INSTALLATION_ID = 'installationId';
/** Holds the id too, on an iPhone. */
const KEYCHAIN = { service: 'pushInstallation' };
const UNKNOWN_INSTALLATION = 'engage.installation.404';

export interface DeviceRegistrationService {
  /** Tells the back end which token reaches the signed-in member. Never rejects. */
  registerDevice(token: string): Promise<void>;
}

/** An iPhone that was set up from another one's backup has its store, but not its keychain, nor is it that phone. */
async function isOfThisPhone(installationId: string): Promise<boolean> {
  if (!system.isIOS) return true;
  return keychain.get(KEYCHAIN).then(
    (entry) => entry?.username === installationId,
    () => true,
  );
}

export function getDeviceRegistrationServiceCommercial(
  businessContext: PushHost,
  serviceProvider: ServiceProvider,
): DeviceRegistrationService {
  const store = storage(StorageNamespace.DeviceRegistration);

  async function register(mcid: string, token: string): Promise<void> {
    const installationId = await store.getString(INSTALLATION_ID, '');
    const body = {
      appVersion: device.appVersion,
      osVersion: device.osVersion,
      locale: businessContext.state.current.appLocale,
      platform: system.os,
      // Minutes east of UTC; JavaScript counts them west.
      timeZoneOffset: 0 - new Date().getTimezoneOffset(),
      token,
    };
    const isKnown = installationId !== '' && (await isOfThisPhone(installationId));
    const endpoint = isKnown
      ? UPDATE_PUSH_REGISTERED_DEVICE.setParams({ mcid, installationId })
      : PUSH_REGISTER_DEVICE.setParams({ mcid });
    const { id } = await serviceProvider.callService(endpoint, body, { isAboutPhone: true });
    await store.setString(INSTALLATION_ID, id);
    if (system.isIOS) await keychain.set({ password: '', username: id }, KEYCHAIN);
  }

  return {
    async registerDevice(token) {
      const mcid = mcidOf(businessContext);
      // A representative's phone must not get the member's notifications.
      if (!mcid || businessContext.state.current.memberContext.emulation) return;
      try {
        await register(mcid, token);
      } catch (error) {
        consoleLog.warn(error);
        // Without an id, the next registration creates a new installation.
        if (getStringProp(error, 'code') === UNKNOWN_INSTALLATION) {
          await store.setString(INSTALLATION_ID, '').catch(consoleLog.warn);
        }
      }
    },
  };
}
