import { useEffect, useEffectEvent } from 'react';

import { BiometryType } from '@core/host';
import { consoleLog } from '@core/utils';

import { useBiometricLoginContext } from './BiometricLoginContext';

/** The texts and buttons of an invitation to biometric login. Mounting it counts as one invitation. */
export function useBiometricInvitation(onDone: () => void) {
  const context = useBiometricLoginContext();
  const { biometricInvitation: texts, biometricsSetup } = context.content;

  const record = useEffectEvent(() => context.updateLastPrompted());
  useEffect(() => record(), []);

  return {
    enableButton: {
      loading: context.enablingBiometricLogin,
      // The invitation stays open while the member is sent to the settings, to be pressed again on their return.
      onPress: () => void context.handleBiometricLoginEnable().then(onDone, consoleLog.warn),
      testID: 'biometricInvitation.enableButton',
      title: texts.enable,
    },
    notNowButton: { inverted: true, onPress: onDone, testID: 'biometricInvitation.notNowButton', title: texts.notNow },
    paragraphs: [biometricsSetup.description[context.supportedBiometryType ?? BiometryType.Biometrics], texts.message],
    title: context.formatBiometryLabel(texts.title),
  };
}
