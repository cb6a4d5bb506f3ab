import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { afterInteractions } from '@core/device';
import { CommonModalEvent, eventBus } from '@core/events';
import { useAnalyticsOnFocus } from '@core/hooks';
import { usePageAlert } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { AccountRecoveryOptions, ValidateMemberIdOption } from '../../constants';
import { useRecovery } from '../../hooks/useRecovery';
import { Screen, type AuthParamList } from '../../navigation/routes';
import { ACCOUNT_RECOVERY_TAGS } from '../../tags';
import { IDENTIFIERS } from '../ValidateMemberInfo/identifiers';
import type { ValidateMemberInfoModel } from '../ValidateMemberInfo/ValidateMemberInfo';
import type { MemberFormValues } from '../ValidateMemberInfo/validateMemberSchema';
import { useSearchFailure } from './useSearchFailure';

const { ACTIONS, STATES } = ACCOUNT_RECOVERY_TAGS;

export function useAccountRecoveryValidateMemberInfo(): ValidateMemberInfoModel {
  const { accountRecoveryService, content, metrics, navigation } = useAuthContext();
  const { params } = useRoute<RouteProp<AuthParamList, Screen.ACCOUNT_RECOVERY_VALIDATE_MEMBER_INFORMATION>>();
  const { registrationFormValues, selectedAccountRecoveryFlow, selectedValidateMemberOption } = params;
  const { clearAlerts } = usePageAlert();
  const { flow, onMemberFound } = useRecovery();
  const { popupParams, showFailure } = useSearchFailure();
  const [isLoading, setIsLoading] = useState(false);
  useAnalyticsOnFocus({ tag: STATES.MEMBER_IDENTIFICATION });

  const accountRecoveryFlow = selectedAccountRecoveryFlow ?? flow;
  const isEmailIdSelected = selectedValidateMemberOption === ValidateMemberIdOption.EMAIL_ADDRESS;
  const recoverPassword =
    (isEmailIdSelected && accountRecoveryFlow === AccountRecoveryOptions.FORGOT_PASSWORD) || undefined;

  function handleForgotPasswordSuccess() {
    const { body, title } = content.forgotUsernamePassword.forgotPasswordPrompt;
    metrics.trackState(STATES.PASSWORD_EMAILED_MODAL);
    eventBus.emit(CommonModalEvent.SHOW, {
      message: body,
      onDismiss() {
        metrics.trackAction(ACTIONS.PASSWORD_EMAILED_MODAL_CONTINUE);
        navigation.popTo(Screen.LOGIN);
      },
      testID: 'auth.forgotPassword.passwordEmailModal',
      title,
    });
  }

  async function onSubmitPress({ dateOfBirth, firstName, id, lastName }: MemberFormValues) {
    clearAlerts();
    metrics.trackAction(ACTIONS.MEMBER_IDENTIFICATION_CONTINUE);
    setIsLoading(true);
    try {
      const identity = { dateOfBirth, firstName, lastName };
      const found = await accountRecoveryService.searchFupMember({
        ...identity,
        [IDENTIFIERS[selectedValidateMemberOption].key]: id,
        recoverPassword,
      });
      if (recoverPassword) handleForgotPasswordSuccess();
      else onMemberFound(found, { ...identity, hcid: id }, { accountRecoveryFlow, isEmailIdSelected });
    } catch (error) {
      showFailure(error);
    }
    setIsLoading(false);
  }

  // A registration may have skipped a field; the member then fills it in first.
  const submitHandedOver = useEffectEvent((values: MemberFormValues) => {
    if (values.id && values.firstName && values.lastName && values.dateOfBirth) void onSubmitPress(values);
  });
  useEffect(() => {
    if (registrationFormValues) void afterInteractions().then(() => submitHandedOver(registrationFormValues));
  }, [registrationFormValues]);

  return {
    defaultValues: registrationFormValues,
    isLoading,
    labels: content.accountRecovery.validateMemberInfo,
    onSubmitPress,
    popupParams,
    selectedValidateMemberOption,
  };
}
