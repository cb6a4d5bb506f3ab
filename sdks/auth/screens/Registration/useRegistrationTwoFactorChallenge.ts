/*
 * Adapts the shared two-factor screen to registration: it offers the contacts returned by
 * validation, and a choice sends the code and opens the screen that takes it.
 */
import { useAnalyticsOnFocus } from '@core/hooks';

import { useAuthContext } from '../../AuthContext';
import { Screen } from '../../navigation/routes';
import { REGISTRATION_TAGS } from '../../tags';
import { useTwoFactorChallenge, type TwoFactorChallengeModel } from '../TwoFactorChallenge/useTwoFactorChallenge';
import { useSendCode } from './useSendCode';

export function useRegistrationTwoFactorChallenge(): TwoFactorChallengeModel {
  const { navigation, state } = useAuthContext();
  const { hasStrict2fa, otp } = state.registration.memberInfo;
  const { handleOneTimePassword } = useSendCode();
  useAnalyticsOnFocus({ tag: REGISTRATION_TAGS.STATES.REGISTRATION_SEND_PASSCODE });

  return {
    ...useTwoFactorChallenge({
      otpContactDetails: otp,
      // Leaving isRecoveryNumber unset makes useSendCode treat the ID as a known contact, not as a
      // new number.
      submitOTP: ({ channel, id }) => handleOneTimePassword({ channel, contactId: id }),
    }),
    // A strict challenge is passed only on a contact that the plan knows already.
    onAddRecoveryNumberPress: hasStrict2fa ? undefined : () => navigation.navigate(Screen.REGISTER_ADD_ARN),
  };
}
