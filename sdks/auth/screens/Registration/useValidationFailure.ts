/*
 * Turns errors from member validation and from invitation tokens into popups, or in one case a
 * banner. Both entry points test for a connection failure first, the only case that offers a
 * retry, and then match the error by its class, ending in a general message. Members who are
 * registered already get buttons to sign in or recover their account, the latter through
 * useHandOverToRecovery.
 */
import { useState } from 'react';

import { callPhoneNumber } from '@core/device';
import { isConnectionError } from '@core/errors';
import type { PopupParams } from '@core/models';
import { usePageAlert } from '@ui';

import { useAuthContext } from '../../AuthContext';
import type { ValidateMemberIdOption } from '../../constants';
import { AuthFeatures } from '../../contract';
import { useErrorPopup } from '../../hooks/useErrorPopup';
import { Screen } from '../../navigation/routes';
import { REGISTRATION_TAGS } from '../../tags';
import {
  ValidateHcidBypassTokenAlreadyUsedError,
  ValidateHcidBypassTokenExpiredError,
  ValidateMemberInfoActivationCodeExpiredError,
  ValidateMemberInfoAlreadyRegisteredError,
  ValidateMemberInfoHardStopError,
  ValidateMemberInfoInvalidBrandError,
  ValidateMemberInfoMemberNotFoundError,
} from '../../utils/errors/registration';
import type { MemberFormValues } from '../ValidateMemberInfo/validateMemberSchema';
import { useHandOverToRecovery } from './useHandOverToRecovery';

const { ACTIONS } = REGISTRATION_TAGS;

/** What a member is told when validation, or the token of their invitation, fails. */
export function useValidationFailure(kind: ValidateMemberIdOption, fromAccountRecovery = false) {
  const { content, features, metrics, navigation } = useAuthContext();
  const { addAlert } = usePageAlert();
  const handOverToRecovery = useHandOverToRecovery(kind);
  const { close, open: openPopup, openConnectionFailure, popupParams } = useErrorPopup();
  // Lasts as long as the screen, so a second miss gets other advice than the first.
  const [wasNotFound, setWasNotFound] = useState(false);
  const { errors } = content.validateMemberInfo;

  const callButton = {
    secondaryButton: errors.callButton,
    onSecondaryPress: () => callPhoneNumber(content.helpDeskNumber),
  };

  // The generic texts lie underneath, so an error's content need only name what differs.
  const open = (changes: Partial<PopupParams>) => openPopup({ ...errors.generic, ...changes });

  // Both buttons close the popup before they navigate. The values are what the recovery form may
  // be filled with.
  function waysBackIn(values?: MemberFormValues) {
    return {
      onPrimaryPress() {
        metrics.trackAction(ACTIONS.REGISTRATION_ALREADY_REGISTERED_MODAL_SIGN_IN_BUTTON);
        close();
        navigation.popTo(Screen.LOGIN);
      },
      onSecondaryPress() {
        metrics.trackAction(ACTIONS.REGISTRATION_ALREADY_REGISTERED_MODAL_FORGOT_USERNAME_PASSWORD);
        close();
        // A recovery that has just sent the member here must not run the same search again.
        handOverToRecovery(fromAccountRecovery ? undefined : values);
      },
    };
  }

  function showNotFoundBanner() {
    const { firstTryErrorBody, secondTryErrorBody, title } = errors.medicaidErrorBanner;
    // The tags for showing and closing the banner are picked as a pair, so that both events are
    // counted under the same name.
    const [shown, closed] = features.isEnabled(AuthFeatures.REVIEW_AND_REGISTER)
      ? [
          ACTIONS.REGISTRATION_MEMBER_IDENTIFICATION_USER_NOT_FOUND_ALERT,
          ACTIONS.REGISTRATION_MEMBER_IDENTIFICATION_USER_NOT_FOUND_ALERT_CLOSE_ICON,
        ]
      : [
          ACTIONS.REGISTRATION_FIND_YOU_USER_NOT_FOUND_ALERT,
          ACTIONS.REGISTRATION_FIND_YOU_USER_NOT_FOUND_ALERT_CLOSE_ICON,
        ];
    metrics.trackAction(shown);
    addAlert({
      type: 'error',
      title,
      body: wasNotFound ? secondTryErrorBody : firstTryErrorBody,
      onDismiss: () => metrics.trackAction(closed),
    });
    // The banner above has already chosen its text, so this takes effect from the next miss.
    setWasNotFound(true);
  }

  // The retry is used only for a lost connection; other failures need different input or help by
  // phone.
  function showFailure(error: unknown, values: MemberFormValues, retry: () => void) {
    if (isConnectionError(error)) return openConnectionFailure(retry);
    if (error instanceof ValidateMemberInfoActivationCodeExpiredError) return open(errors.activationCodeExpiredError);
    if (error instanceof ValidateMemberInfoAlreadyRegisteredError)
      return open({ ...errors.alreadyRegisteredError, ...waysBackIn(values) });
    if (error instanceof ValidateMemberInfoHardStopError) return open({ ...errors.hardStopError, ...callButton });
    if (error instanceof ValidateMemberInfoInvalidBrandError) return open(errors.invalidBrandError);
    const isNotFound = error instanceof ValidateMemberInfoMemberNotFoundError;
    // The banner needs both a member not found and the generic error feature. A miss without that
    // feature, like an unrecognised error, opens the generic popup with the call button.
    return isNotFound && features.isEnabled(AuthFeatures.GENERIC_AUTH_ERROR) ? showNotFoundBanner() : open(callButton);
  }

  function showTokenFailure(error: unknown, retry: () => void) {
    if (isConnectionError(error)) return openConnectionFailure(retry, { hasForm: false });
    const { alreadyRegisteredError, invalidToken, tokenExpired } = errors.tokenErrors;
    // No form has been submitted at this point, so recovery starts without values.
    if (error instanceof ValidateHcidBypassTokenAlreadyUsedError)
      return open({ ...alreadyRegisteredError, ...waysBackIn() });
    // Any error other than an expired token counts as an invalid token here, unrecognised ones
    // included.
    return open({
      ...(error instanceof ValidateHcidBypassTokenExpiredError ? tokenExpired : invalidToken),
      ...callButton,
    });
  }

  return { popupParams, showFailure, showTokenFailure };
}
