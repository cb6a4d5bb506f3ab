import { useEffect, useEffectEvent, useState } from 'react';

import { formatLabel } from '@core/format';
import { BiometricError, BiometryType } from '@core/host';
import type { BusinessContextConfig } from '@core/models';
import { consoleLog } from '@core/utils';
import { showAlert } from '@platform/alert';
import type { AccountManager, BiometricsHelper, CredentialStorage, StoredAccount } from '@sdks/auth/contract';

import type { AccountSettingsContent } from '../../content';
import { explainUnusableSensor } from './explainUnusableSensor';
import { getDueInvitation } from './invitation';

export interface BiometricLoginConfig {
  accountManager: AccountManager;
  biometricsHelper: BiometricsHelper;
  businessContextConfig: BusinessContextConfig;
  content: AccountSettingsContent;
  inMemoryCredentialStorage: CredentialStorage;
  isEmulated: boolean;
  username: string | undefined;
}

type Sensor = Awaited<ReturnType<BiometricsHelper['isSensorAvailable']>>;

export function useBiometricLogin(config: BiometricLoginConfig) {
  const { accountManager, biometricsHelper, businessContextConfig, content, inMemoryCredentialStorage } = config;
  const { isEmulated, username } = config;
  const [biometricLoginEnabled, setBiometricLoginEnabled] = useState<boolean>();
  const [sensor, setSensor] = useState<Sensor>();
  const [enablingBiometricLogin, setEnablingBiometricLogin] = useState(false);
  const [biometricLoginDrawerVisible, setBiometricLoginDrawerVisible] = useState(false);
  const [showBiometricLoginInterstitial, setShowBiometricLoginInterstitial] = useState(false);

  const biometryType = content.biometryNames[sensor?.biometryType ?? BiometryType.Biometrics];
  const formatBiometryLabel = (template: string, values?: Record<string, string>) =>
    formatLabel(template, { biometryType, ...values });

  async function findStoredAccount() {
    const accounts = await accountManager.getStoredAccounts();
    return accounts.find((account) => account.username.toUpperCase() === username?.toUpperCase());
  }

  async function checkDevice(account: StoredAccount | undefined) {
    setBiometricLoginEnabled(account?.biometricLoginEnabled ?? false);
    const status = await biometricsHelper.isSensorAvailable();
    setSensor(status);

    if (status.error === BiometricError.SensorNotSupported) return;
    if (!inMemoryCredentialStorage.getCredentials().refreshToken) return;
    const invitation = getDueInvitation(account ?? (await accountManager.getUnnamedInvitations()));
    setBiometricLoginDrawerVisible(invitation === 'drawer');
    setShowBiometricLoginInterstitial(invitation === 'interstitial');
  }

  const runStartCheck = useEffectEvent(() => {
    if (!isEmulated) findStoredAccount().then(checkDevice).catch(consoleLog.warn);
  });
  useEffect(() => runStartCheck(), []);

  /** Rejects when the sensor is unusable. A member who backs out of the system's prompt just leaves it off. */
  async function handleBiometricLoginEnable(): Promise<void> {
    const { refreshToken } = inMemoryCredentialStorage.getCredentials();
    if (!refreshToken || !username || isEmulated) {
      throw new Error('unexpected state when trying to enable biometric Login with Okta');
    }

    const { available, error } = await biometricsHelper.isSensorAvailable();
    if (!available || error) {
      explainUnusableSensor(error, content, formatBiometryLabel);
      throw new Error(error ?? 'BiometricLoginNotAvailable');
    }

    setEnablingBiometricLogin(true);
    try {
      const promptMessage = formatBiometryLabel(content.biometricsSetup.toggleLabel);
      await biometricsHelper.storeCredentials({ credential: refreshToken, promptMessage, username });
      // A name that was not to be remembered is stored only now, and its credential works only on its own line.
      await accountManager.updateStoredAccount({ biometricLoginEnabled: true, businessContextConfig, username });
      setBiometricLoginEnabled(true);
      const { message, title } = content.biometricOptInReminder;
      showAlert(formatBiometryLabel(title), formatBiometryLabel(message));
    } catch (failure) {
      consoleLog.warn('Biometric login was not turned on', failure);
    } finally {
      setEnablingBiometricLogin(false);
    }
  }

  async function disableBiometricLogin(): Promise<void> {
    // This also deletes the token behind the biometric prompt.
    if (username) await accountManager.updateStoredAccount({ biometricLoginEnabled: false, username });
    setBiometricLoginEnabled(false);
  }

  async function recordInvitation(): Promise<void> {
    const account = await findStoredAccount();
    const { biometricPromptCount = 0 } = account ?? (await accountManager.getUnnamedInvitations());
    const invitations = { biometricPromptCount: biometricPromptCount + 1, lastBiometricLoginPrompt: Date.now() };
    if (account) await accountManager.updateStoredAccount({ ...invitations, username: account.username });
    else await accountManager.setUnnamedInvitations(invitations);
  }

  return {
    biometricLoginDrawerVisible,
    biometricLoginEnabled,
    biometricsSupported: sensor !== undefined && sensor.error !== BiometricError.SensorNotSupported,
    biometricsUnavailableReason: sensor?.error,
    content,
    enablingBiometricLogin,
    formatBiometryLabel,
    handleBiometricLoginEnable,
    onBiometricLoginToggle: (isOn: boolean) =>
      void (isOn ? handleBiometricLoginEnable() : disableBiometricLogin()).catch(consoleLog.warn),
    setBiometricLoginDrawerVisible,
    showBiometricLoginInterstitial,
    supportedBiometryType: sensor?.biometryType,
    updateLastPrompted: () => void recordInvitation().catch(consoleLog.warn),
  };
}
