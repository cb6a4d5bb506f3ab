/*
 * Supplies the registration version of the screen that takes a one-time password. The route tells
 * which contact the code went to and whether that is a new recovery number. A submitted code is
 * checked together with the challenge that useSendCode stored; the result is merged into the
 * registration before the flow moves on.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';

import { formatPhoneNumber } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';

import { useAuthContext } from '../../AuthContext';
import { AuthFeatures } from '../../contract';
import { useRegistration } from '../../hooks/useRegistration';
import type { AuthParamList, Screen } from '../../navigation/routes';
import { REGISTRATION_TAGS } from '../../tags';
import {
  useValidateOneTimePassword,
  type ValidateOneTimePasswordModel,
} from '../ValidateOneTimePassword/useValidateOneTimePassword';
import { useSendCode } from './useSendCode';

const { ACTIONS, STATES } = REGISTRATION_TAGS;

export function useRegistrationValidateOneTimePassword(): ValidateOneTimePasswordModel {
  const { features, logger, metrics, navigation, registrationService, state } = useAuthContext();
  const { params } = useRoute<RouteProp<AuthParamList, Screen.REGISTER_VALIDATE_ONE_TIME_PASSWORD>>();
  const { channel, contactId, isRecoveryNumber } = params;
  const { afterTwoFactor, isOkta, memberInfo, registrationData, updateRegistration } = useRegistration();
  const { sendCode } = useSendCode();
  useAnalyticsOnFocus({ tag: STATES.REGISTRATION_ENTER_SECURITY_CODE });

  // Errors are not caught here, so a refused code rejects the promise for the shared hook that
  // calls this.
  async function submit(otp: string, rememberDevice: boolean) {
    metrics.trackAction(ACTIONS.REGISTRATION_ENTER_SECURITY_CODE_NEXT_BUTTON);
    // The challenge held in twoFactorAuthentication is replaced by each new code, so it is read
    // when submitting.
    const request = { ...state.twoFactorAuthentication, memberInformation: memberInfo, otp, rememberDevice };
    const { email, fingerprint, validatedToken } = isOkta
      ? await registrationService.validateOTPOKTA(request)
      : await registrationService.validateOTP(request);
    // The member has gone back meanwhile, and may be registering someone else by now.
    if (!navigation.isFocused()) return;
    // Fields missing from the answer keep their held values. The recovery number is stored only
    // now, once its code has been accepted.
    updateRegistration(
      {
        email: email ?? registrationData.email,
        recoveryNumber: isRecoveryNumber ? contactId : registrationData.recoveryNumber,
      },
      { contactUid: validatedToken ?? memberInfo.contactUid, fingerprint: fingerprint ?? memberInfo.fingerprint },
    );
    afterTwoFactor(memberInfo);
  }

  return {
    ...useValidateOneTimePassword({
      flow: 'registration',
      genericErrors: features.isEnabled(AuthFeatures.GENERIC_AUTH_ERROR),
      onResendError: (error) => logger.warn('Submit OTP failed', { error }),
      onSubmitError: (error) => logger.warn('The one-time password was not accepted', { error }),
      resend() {
        // The route parameters are the original destination, so the new code goes to the same
        // contact over the same channel.
        metrics.trackAction(ACTIONS.REGISTRATION_ENTER_SECURITY_CODE_REQUEST_NEW_CODE);
        return sendCode(params);
      },
      submit,
    }),
    contact: isRecoveryNumber
      ? { channel, value: formatPhoneNumber(contactId, '($1) $2-$3') }
      : memberInfo.otp.find((contact) => contact.id === contactId && contact.channel === channel),
  };
}
