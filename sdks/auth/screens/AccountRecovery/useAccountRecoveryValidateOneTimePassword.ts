/*
 * Adapts the shared one-time password screen to account recovery. It gives the shared hook its
 * ways to resend and submit a code, then adds to the returned model what recovery knows: the
 * contact, the way to the security questions and the trust device option. The chosen channel and
 * contact come from the route params, the member from the recovery.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';

import { useAnalyticsOnFocus } from '@core/hooks';

import { useAuthContextOnly } from '../../AuthContext';
import { useRecovery } from '../../hooks/useRecovery';
import type { AuthParamList, Screen } from '../../navigation/routes';
import { ACCOUNT_RECOVERY_TAGS } from '../../tags';
import {
  useValidateOneTimePassword,
  type ValidateOneTimePasswordModel,
} from '../ValidateOneTimePassword/useValidateOneTimePassword';

const { ACTIONS, STATES } = ACCOUNT_RECOVERY_TAGS;

export function useAccountRecoveryValidateOneTimePassword(): ValidateOneTimePasswordModel {
  const { accountRecoveryService, logger, metrics, state } = useAuthContextOnly();
  const { channel, contactId } =
    useRoute<RouteProp<AuthParamList, Screen.ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD>>().params;
  const { memberInfo, onIdentityProven, onSecurityQuestionsPress, sendCode } = useRecovery();
  useAnalyticsOnFocus({ tag: STATES.ENTER_SECURITY_CODE });

  const model = useValidateOneTimePassword({
    flow: 'accountRecovery',
    onResendError: (error) => logger.warn('caught error resending security code: ', { error }),
    onSubmitError: (error) => logger.warn('caught error submitting one time password', { error }),
    resend() {
      metrics.trackAction(ACTIONS.ENTER_SECURITY_CODE_RESEND_CODE_BUTTON);
      // Sends to the same contact over the same channel as the route params name, so a resend does
      // not change the contact shown.
      return sendCode({ channel, id: contactId });
    },
    async submit(oneTimePassword) {
      metrics.trackAction(ACTIONS.ENTER_SECURITY_CODE_NEXT_BUTTON);
      // Later spreads win, so a two-factor value replaces a member value of the same name. A
      // rejected code throws here and `onIdentityProven` is not reached.
      const { username } = await accountRecoveryService.validateOneTimePassword({
        ...memberInfo,
        ...state.twoFactorAuthentication,
        oneTimePassword,
      });
      onIdentityProven(username);
    },
  });

  // A contact has to match in both id and channel; when none does, `contact` is undefined.
  return {
    ...model,
    contact: memberInfo.otp.find((contact) => contact.id === contactId && contact.channel === channel),
    onSecurityQuestionsPress,
    showTrustDeviceOption: memberInfo.showTrustDeviceOption,
  };
}
