/*
 * Warns a member whose phone reports no PIN or fingerprint and links to the settings. The hook
 * asks the device on mount and again on app state changes; the component then weighs the answer
 * against the active card and the feature.
 */
import { useEffect, useState } from 'react';

import { openAppSettings } from '@core/device';
import { consoleLog } from '@core/utils';
import { appState } from '@platform/appState';
import { device } from '@platform/device';
import { system } from '@platform/system';
import { InlineAlert, Link, Text } from '@ui';

import { ID_CARDS_TAGS, IDCardFeatures } from '../../contract';
import { useIDCardContext } from '../../IDCardContext';

function useBiometricAvailabityCheck() {
  // Starts as false so that no warning flashes up before the device has answered.
  const [downloadIdcardNotAvailableAlert, setLacksLock] = useState(false);
  useEffect(() => {
    // An emulator is not asked, so the flag stays false there.
    if (device.isEmulator) return undefined;
    // A failed check is only logged and leaves the last answer standing.
    const check = () => void device.isPinOrFingerprintSet().then((isSet) => setLacksLock(!isSet), consoleLog.warn);
    check();
    // The member may be back from setting a lock.
    return appState.onChange(check);
  }, []);
  return { downloadIdcardNotAvailableAlert };
}

/** The key of the saved cards can be kept only on a phone with a screen lock. */
export function BiometricAvailabityAlert() {
  const { content, features, getActiveIDCard, metrics } = useIDCardContext();
  const { downloadIdcardNotAvailableAlert } = useBiometricAvailabityCheck();
  // A card with transientData gets no warning, even on a phone without a lock.
  if (!downloadIdcardNotAvailableAlert || getActiveIDCard()?.transientData) return null;
  if (!features.isEnabled(IDCardFeatures.DOWNLOAD_ID_CARD_ALERT)) return null;

  const { platformBodyMessage, securitySettingLinkLabel, title } = content.idCard.biometricErrorMessage;
  const openSettings = () => {
    metrics.trackAction(ID_CARDS_TAGS.ACTIONS.ID_CARD_GO_TO_SECURITY_SETTINGS_LINK);
    openAppSettings();
  };
  return (
    <InlineAlert accessibleChildren type="info">
      <Text h5>{title}</Text>
      <Text bodySmall>{system.select(platformBodyMessage)}</Text>
      <Link label={securitySettingLinkLabel} onPress={openSettings} />
    </InlineAlert>
  );
}
