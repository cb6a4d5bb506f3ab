/*
 * Drives the form that looks a member up during registration. The route gives the kind of ID and
 * perhaps an invitation token; a submission is turned into a request, and the answer is stored
 * before the next screen opens. Members found without any identifier go to identity verification,
 * others wherever afterValidation leads. Failures either change the form, count as success or go
 * to the failure popups.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Auth } from '@core/models';
import { usePageAlert } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { ValidateMemberIdOption } from '../../constants';
import { useRegistration } from '../../hooks/useRegistration';
import { Screen, type AuthParamList } from '../../navigation/routes';
import type { ValidatedMember } from '../../services/registration/types';
import { REGISTRATION_TAGS } from '../../tags';
import {
  ValidateMemberInfoMemberNotFoundError,
  ValidateMemberInfoMultipleMembersFoundError,
} from '../../utils/errors/registration';
import { IDENTIFIERS } from '../ValidateMemberInfo/identifiers';
import { useIsHcidFreeRegistration } from '../ValidateMemberInfo/useValidateMemberForm';
import type { ValidateMemberInfoModel } from '../ValidateMemberInfo/ValidateMemberInfo';
import { useBypassToken } from './useBypassToken';
import { useValidationFailure } from './useValidationFailure';

/** What the back end expects when the form has not asked for the date of birth. */
const UNASKED_DATE_OF_BIRTH = '01/01/1920';

export function useRegistrationValidateMemberInfo(): ValidateMemberInfoModel {
  const { content, memberIdCardService, metrics, navigation } = useAuthContext();
  const { params } = useRoute<RouteProp<AuthParamList, Screen.REGISTER_VALIDATE_MEMBER_INFO>>();
  // Opened without parameters, the form asks for the member ID.
  const kind = params?.selectedValidateMemberOption ?? ValidateMemberIdOption.MEMBER_ID;
  const { afterValidation, storeMember, validateMember } = useRegistration();
  const { popupParams, showFailure, showTokenFailure } = useValidationFailure(kind, params?.fromAccountRecovery);
  const { hcidBypassToken, isChecking } = useBypassToken(params?.token, showTokenFailure);
  const isHcidFree = useIsHcidFreeRegistration();
  const { addAlert, clearAlerts } = usePageAlert();
  const [isValidating, setIsValidating] = useState(false);
  const labels = content.register.validateMemberInfo;
  useAnalyticsOnFocus({ tag: REGISTRATION_TAGS.STATES.REGISTRATION_MEMBER_IDENTIFICATION });

  const onSubmitPress: ValidateMemberInfoModel['onSubmitPress'] = async (values, isDobOff, setIsDobOff) => {
    const { firstName, id, lastName } = values;
    // A token identifies the member as well as an ID does, so either one rules out the extra
    // identity check.
    const isUnidentified = isHcidFree && !id && !hcidBypassToken;
    const typed = {
      dateOfBirth: isDobOff ? UNASKED_DATE_OF_BIRTH : values.dateOfBirth,
      firstName,
      hcidBypassToken,
      isHcidFreeRegistration: isUnidentified,
      lastName,
    };

    const { key } = IDENTIFIERS[kind];
    // Where the identifier is optional, the back end tells the kinds of ID apart itself. A code has a field besides.
    const hasOwnField = !isHcidFree || kind === ValidateMemberIdOption.ACTIVATION_CODE;
    // With an optional identifier, a member ID travels as hcid alone, while an activation code
    // travels both as hcid and under its own key. Otherwise only the key of the chosen kind is
    // sent.
    const identifiers = { ...(isHcidFree && { hcid: id }), ...(hasOwnField && { [key]: id }) };
    // Without an ID the identifier fields are left out altogether, not sent empty.
    const request = id ? { ...typed, ...identifiers } : typed;

    function handleSuccess(answer: ValidatedMember) {
      // The member may have gone back meanwhile.
      if (!navigation.isFocused()) return;
      // The stored member keeps the ID under both names, whichever of them the request carried.
      const member = storeMember({ ...typed, [key]: id, hcid: id }, answer);
      if (isUnidentified) navigation.navigate(Screen.REGISTER_IDENTITY_VERIFICATION);
      else afterValidation(member);
    }

    clearAlerts();
    setIsValidating(true);
    metrics.trackAction(REGISTRATION_TAGS.ACTIONS.REGISTRATION_MEMBER_IDENTIFICATION_CONTINUE_BUTTON);
    try {
      handleSuccess(await validateMember(request));
    } catch (error) {
      // The substitute date may be why nobody was found, so the form asks for the real one. A
      // further miss then reaches showFailure.
      if (isDobOff && error instanceof ValidateMemberInfoMemberNotFoundError) {
        const { dobInfoAlertMessage, dobInfoAlertTitle } = content.validateMemberInfo;
        setIsDobOff(false);
        addAlert({ type: 'info', title: dobInfoAlertTitle, body: dobInfoAlertMessage });
      } else if (isUnidentified && error instanceof ValidateMemberInfoMultipleMembersFoundError) {
        // Several matches are expected when only name and date are known; identity verification
        // follows, as after a single match.
        handleSuccess({ multifactorAction: Auth.MultifactorAction.CONTINUE, otpOptions: [] });
      } else {
        // A retry repeats the submission with the same values and the same date setting.
        showFailure(error, values, () => void onSubmitPress(values, isDobOff, setIsDobOff));
      }
    }
    setIsValidating(false);
  };

  // After a connection failure the token still counts as being checked, so the loading state must
  // give way while the popup is visible.
  return {
    isLoading: (isChecking && !popupParams.isVisible) || isValidating,
    labels: {
      heading: labels.heading,
      signInPrompt: labels.signInPrompt,
      subheader: isHcidFree && !hcidBypassToken ? labels.subheaderWithoutId : labels.subheader,
    },
    onSubmitPress,
    popupParams,
    selectedValidateMemberOption: kind,
    skipsDateOfBirth: hcidBypassToken !== undefined,
    skipsIdentifier: hcidBypassToken !== undefined,
    uploadCardImage: (imageUri) => memberIdCardService.uploadMemberIdCardImage({ imageUri }),
  };
}
