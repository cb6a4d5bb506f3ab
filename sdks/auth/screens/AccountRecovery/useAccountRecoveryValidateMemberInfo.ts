/*
 * Runs the member search that begins an account recovery and supplies the model for its form. A
 * submit goes through `search`, which clears the alerts, asks the service for the member, and then
 * either passes the result to `onMemberFound` or shows the password email modal. A failed search
 * goes to `showFailure`, whose popup is part of the returned model. Form values that arrive in the
 * route params prefill the form and, when complete, start the same search without a press.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { CommonModalEvent, eventBus } from '@core/events';
import { useAction, useAnalyticsOnFocus } from '@core/hooks';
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
  useAnalyticsOnFocus({ tag: STATES.MEMBER_IDENTIFICATION });

  // The flow in the route params wins; the one held by the recovery fills in when the params carry
  // none.
  const accountRecoveryFlow = selectedAccountRecoveryFlow ?? flow;
  const isEmailIdSelected = selectedValidateMemberOption === ValidateMemberIdOption.EMAIL_ADDRESS;
  // Comes out as true or undefined, not false: an email address in another flow makes the &&
  // false, and the || then turns that into undefined.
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

  const search = useAction(async ({ dateOfBirth, firstName, id, lastName }: MemberFormValues) => {
    clearAlerts();
    metrics.trackAction(ACTIONS.MEMBER_IDENTIFICATION_CONTINUE);
    const identity = { dateOfBirth, firstName, lastName };
    // The id is sent under a key that depends on the selected option, so one form field serves
    // each kind of id.
    const found = await accountRecoveryService.searchFupMember({
      ...identity,
      [IDENTIFIERS[selectedValidateMemberOption].key]: id,
      recoverPassword,
    });
    // With `recoverPassword` set, the search result is dropped and the modal's dismissal leads
    // back to login. Otherwise the id travels on as `hcid` even when it is an email address, and
    // `isEmailIdSelected` tells the two apart.
    if (recoverPassword) handleForgotPasswordSuccess();
    else onMemberFound(found, { ...identity, hcid: id }, { accountRecoveryFlow, isEmailIdSelected });
  }, showFailure);

  // A registration may have skipped a field; the member then fills it in first.
  const submitHandedOver = useEffectEvent((values: MemberFormValues) => {
    if (values.id && values.firstName && values.lastName && values.dateOfBirth) void search.run(values);
  });
  // The effect event sees the latest `search` without being a dependency, so a render caused by
  // the search's own loading state does not start another one.
  useEffect(() => {
    if (registrationFormValues) submitHandedOver(registrationFormValues);
  }, [registrationFormValues]);

  return {
    defaultValues: registrationFormValues,
    isLoading: search.loading,
    labels: content.accountRecovery.validateMemberInfo,
    onSubmitPress: search.run,
    popupParams,
    selectedValidateMemberOption,
  };
}
