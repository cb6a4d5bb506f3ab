import { useAnalyticsOnFocus } from '@core/hooks';
import { usePageAlert } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { HelpDeskText } from '../../components/HelpDeskText';
import { useRecovery } from '../../hooks/useRecovery';
import { Screen } from '../../navigation/routes';
import { ACCOUNT_RECOVERY_TAGS } from '../../tags';
import { SendOneTimePasswordError } from '../../utils/errors/oneTimePassword';
import {
  useTwoFactorChallenge,
  type ChosenContact,
  type TwoFactorChallengeModel,
} from '../TwoFactorChallenge/useTwoFactorChallenge';

const { ACTIONS, STATES } = ACCOUNT_RECOVERY_TAGS;

export function useAccountRecoveryTwoFactorChallenge(): TwoFactorChallengeModel {
  const { content, logger, metrics, navigation } = useAuthContext();
  const { addError, clearAlerts } = usePageAlert();
  const { memberInfo, onSecurityQuestionsPress, sendCode } = useRecovery();
  useAnalyticsOnFocus({ tag: STATES.SEND_PASSCODE });

  async function handleOneTimePassword({ channel, id }: ChosenContact) {
    clearAlerts();
    metrics.trackAction(ACTIONS.SEND_PASSCODE_MODAL_OKAY_BUTTON[channel]);
    try {
      await sendCode({ channel, id });
      navigation.navigate(Screen.ACCOUNT_RECOVERY_VALIDATE_ONE_TIME_PASSWORD, { channel, contactId: id });
    } catch (error) {
      const { error2faBody, error2faTitle, errorBody, errorTitle, helpDeskNumber } =
        content.twoFactorChallenge.errorBanner;
      metrics.trackAction(STATES.SEND_PASSCODE_ERROR);
      addError(
        error instanceof SendOneTimePasswordError
          ? { title: errorTitle, body: <HelpDeskText number={helpDeskNumber} text={errorBody} /> }
          : { title: error2faTitle, body: error2faBody },
      );
      logger.error('Submit OTP failed', { error, remote: true });
    }
  }

  const model = useTwoFactorChallenge({ otpContactDetails: memberInfo.otp, submitOTP: handleOneTimePassword });
  return { ...model, onSecurityQuestionsPress };
}
