import { BiometricError } from '@core/host';
import { consoleLog } from '@core/utils';
import { showAlert } from '@platform/alert';
import { links } from '@platform/links';

import type { AccountSettingsContent } from '../../content';

/** Offers the system settings in which the member can make the sensor usable. */
export function explainUnusableSensor(
  error: BiometricError | undefined,
  content: AccountSettingsContent,
  formatBiometryLabel: (template: string) => string,
): void {
  function offerSettings(texts: AccountSettingsContent['biometricAlertPermissions'], open: () => Promise<void>) {
    showAlert(formatBiometryLabel(texts.title), undefined, [
      { style: 'cancel', text: texts.buttonCancel },
      { onPress: () => void open().catch(consoleLog.warn), text: texts.buttonSettings },
    ]);
  }

  if (error === BiometricError.SensorNotEnrolled) {
    offerSettings(content.biometricAlertNotEnrolled, () => links.openBiometricSettings());
  } else if (error === BiometricError.SensorNotAvailable) {
    offerSettings(content.biometricAlertPermissions, () => links.openAppSettings());
  } else if (error === BiometricError.SensorNotSupported) {
    consoleLog.warn('handleBiometricLoginEnable called for device without support');
  }
}
