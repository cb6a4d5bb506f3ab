import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { isConnectionError } from '@core/errors';
import { CommonModalEvent, eventBus } from '@core/events';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Business } from '@core/models';
import { usePageAlert } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { AccountRecoveryOptions } from '../../constants';
import { useErrorPopup } from '../../hooks/useErrorPopup';
import { useRecovery } from '../../hooks/useRecovery';
import type { AuthParamList, Screen } from '../../navigation/routes';
import { ACCOUNT_RECOVERY_TAGS } from '../../tags';

/** Takes up the link of a reset e-mail, if the member came by one. */
function useResetLink() {
  const { accountRecoveryService, content, logger, navigation, setBusinessContext, state } = useAuthContext();
  const token = useRoute<RouteProp<AuthParamList, Screen.ACCOUNT_RECOVERY>>().params?.token;
  const { addError, clearAlerts } = usePageAlert();
  const { onMemberFound } = useRecovery();
  const { openConnectionFailure, popupParams } = useErrorPopup();
  const [tries, setTries] = useState(1);

  const follow = useEffectEvent(async (resetPasswordBypassToken: string, business: Business) => {
    // Only the commercial line sends such links, whichever line was used last on this phone.
    if (business !== Business.COMMERCIAL) return setBusinessContext({ business: Business.COMMERCIAL });
    clearAlerts();
    try {
      const found = await accountRecoveryService.validateResetPasswordBypassToken({ resetPasswordBypassToken });
      onMemberFound(
        found,
        { memberType: found.memberType, resetPasswordBypassToken },
        { accountRecoveryFlow: AccountRecoveryOptions.FORGOT_PASSWORD },
      );
    } catch (error) {
      if (isConnectionError(error)) return openConnectionFailure(() => setTries(tries + 1), { hasForm: false });
      logger.warn('The reset link was refused', { error });
      addError(content.accountRecovery.linkError);
    }
    return navigation.setParams({ token: undefined });
  });
  useEffect(() => {
    if (!token) return;
    // "Check your email" may still be open.
    eventBus.emit(CommonModalEvent.HIDE);
    void follow(token, state.business);
  }, [state.business, token, tries]);

  return { isLoading: Boolean(token), popupParams };
}

export function useAccountRecovery() {
  const { content, metrics, styles } = useAuthContext();
  const { startRecovery } = useRecovery();
  const { isLoading, popupParams } = useResetLink();
  useAnalyticsOnFocus({ tag: ACCOUNT_RECOVERY_TAGS.STATES.LANDING });

  const start = (flow: AccountRecoveryOptions) => () => {
    metrics.trackAction(ACCOUNT_RECOVERY_TAGS.ACTIONS.FLOW_BUTTON, { flow });
    startRecovery(flow);
  };

  return {
    isLoading,
    labels: content.accountRecovery,
    onForgotPasswordPress: start(AccountRecoveryOptions.FORGOT_PASSWORD),
    onForgotUsernamePress: start(AccountRecoveryOptions.FORGOT_USERNAME),
    popupParams,
    styles: styles.accountRecovery,
  };
}
