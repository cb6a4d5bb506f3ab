/*
 * Sends one-time passwords during registration and keeps the challenge that the later check needs.
 * The first code goes through handleOneTimePassword, which also reports failures and opens the
 * next screen; a resend calls sendCode directly and handles its own errors.
 */
import { showErrorModal } from '@core/events';
import { usePageAlert } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { AuthFeatures } from '../../contract';
import { useRegistration } from '../../hooks/useRegistration';
import { Screen, type AuthParamList } from '../../navigation/routes';

type Destination = AuthParamList[Screen.REGISTER_VALIDATE_ONE_TIME_PASSWORD];

export function useSendCode() {
  const { content, features, logger, navigation, registrationService, setState } = useAuthContext();
  const { isOkta, memberInfo: memberInformation } = useRegistration();
  const { addError, clearAlerts } = usePageAlert();

  async function sendCode({ channel, contactId, isRecoveryNumber }: Destination) {
    // For a new recovery number, contactId holds the number itself, not the ID of a known contact.
    const request = { channel, memberInformation, newRecoveryNumber: isRecoveryNumber ? contactId : undefined };
    const { contactUid, mfaDeviceId, mfaUserId } = isOkta
      ? await registrationService.registrationSendOneTimePasswordOKTA({ ...request, contactUid: contactId })
      : await registrationService.registrationSendOneTimePassword({
          ...request,
          id: isRecoveryNumber ? undefined : contactId,
        });
    // The device and user IDs are used only as a pair; if either is missing, the contact ID stands
    // for the challenge.
    const challenge = mfaDeviceId && mfaUserId ? { mfaDeviceId, mfaUserId } : { contactId: contactUid };
    setState(({ twoFactorAuthentication: held }) => ({ twoFactorAuthentication: { ...held, ...challenge } }));
  }

  /** Sends the first code and opens the screen that takes it, or shows why it could not. */
  async function handleOneTimePassword(destination: Destination) {
    clearAlerts();
    try {
      // Navigation waits for the send, so the code screen never opens after a failed one.
      await sendCode(destination);
      navigation.navigate(Screen.REGISTER_VALIDATE_ONE_TIME_PASSWORD, destination);
    } catch (error) {
      logger.error('Submit OTP failed', { error, remote: true });
      const { error2faBody, error2faTitle } = content.twoFactorChallenge.errorBanner;
      if (features.isEnabled(AuthFeatures.GENERIC_AUTH_ERROR)) showErrorModal();
      else addError({ title: error2faTitle, body: error2faBody });
    }
  }

  return { handleOneTimePassword, sendCode };
}
