import { useState } from 'react';
import { Keyboard } from 'react-native';

import { callPhoneNumber } from '@core/device';
import { digitsOf } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Business, ContactInfoSubType, initialPopupParams } from '@core/models';

import { useAuthContext } from '../../AuthContext';
import { AuthFeatures } from '../../contract';
import { useRegistration } from '../../hooks/useRegistration';
import { Screen } from '../../navigation/routes';
import { setDeviceFingerprint } from '../../services/accounts/deviceFingerprint';
import { initialRegistrationState } from '../../state/registration';
import { REGISTRATION_TAGS } from '../../tags';
import { UsernameTakenError } from '../../utils/errors/registration';
import { useCreateAccountForm, type CreateAccountValues } from './useCreateAccountForm';
import { useUsernameAvailability } from './useUsernameAvailability';

const { ACTIONS, STATES } = REGISTRATION_TAGS;

export function useCreateAccount() {
  const { content, features, logger, metrics, navigation, registrationService, secureStorage, setState, state } =
    useAuthContext();
  const { isOkta, memberInfo: memberInformation, registrationData } = useRegistration();
  const { caregiver, securityQuestions } = registrationData;
  const form = useCreateAccountForm();
  const availability = useUsernameAvailability();
  const [popupParams, setPopupParams] = useState(initialPopupParams);
  const { errors } = content.createAccount;
  const asksQuestions = features.isEnabled(AuthFeatures.REGISTRATION_SERVICE_SECURITY_QUESTIONS);
  useAnalyticsOnFocus({ tag: STATES.REGISTRATION_ACCOUNT_REGISTRATION });

  function setError(message: { body: string; title: string }) {
    const close = () => setPopupParams((params) => ({ ...params, isVisible: false }));
    setPopupParams({
      ...message,
      isVisible: true,
      onClosePress: close,
      onPrimaryPress: close,
      onSecondaryPress: () => callPhoneNumber(content.helpDeskNumber),
      primaryButton: errors.primaryButton,
      secondaryButton: errors.secondaryButton,
    });
  }

  function createAccount({
    email,
    paperlessPreference,
    password,
    termsOfUseAccepted,
    username,
    ...values
  }: CreateAccountValues) {
    const recoveryNumber = digitsOf(values.recoveryNumber);
    const request = { email, memberInformation, paperlessPreference, password, recoveryNumber, username };
    if (isOkta) return registrationService.createDigitalAccountOKTA({ ...request, touAccepted: termsOfUseAccepted });
    const accountRecovery = { phoneNumber: recoveryNumber, type: ContactInfoSubType.TEXT };
    return registrationService.createDigitalAccount({
      ...request,
      accountRecovery,
      caregiverInformation: caregiver,
      securityQuestions,
    });
  }

  function finish(username: string) {
    if (memberInformation.fingerprint) setDeviceFingerprint(username, memberInformation.fingerprint, secureStorage);
    metrics.trackAction(ACTIONS.REGISTRATION_SUCCESS);
    const next = caregiver
      ? { name: Screen.CAREGIVER_REGISTRATION_SUCCESS }
      : { name: Screen.OKTA_LOGIN, params: { fromRegistration: true, username } };
    // Going back must lead to the login screen, not into a registration that is over.
    navigation.reset({ index: 1, routes: [{ name: Screen.LOGIN }, next] });
    setState({ registration: initialRegistrationState, twoFactorAuthentication: {} });
  }

  async function onSubmitPress(values: CreateAccountValues) {
    const { password, username } = values;
    if (availability.verdicts.get(username)?.isTaken) return setError(errors.accountValidate);
    if (asksQuestions && !securityQuestions) return undefined;
    metrics.trackAction(ACTIONS.REGISTRATION_ACCOUNT_REGISTRATION_REGISTER_BUTTON);
    try {
      if (isOkta) await registrationService.validateDigitalAccount({ memberInformation, password, username });
    } catch {
      return setError(errors.accountValidate);
    }
    try {
      await createAccount(values);
    } catch (error) {
      logger.warn('Error in create account', { error });
      if (!(error instanceof UsernameTakenError)) return setError(errors.accountCreate);
      void availability.markTaken(username);
      return setError(errors.accountValidate);
    }
    return finish(username);
  }

  return {
    availability,
    form,
    hasQuestions: securityQuestions !== undefined,
    /** A number that a one-time password has confirmed stays as it is. */
    isRecoveryNumberVerified: registrationData.recoveryNumber !== '',
    needsRecoveryNumber: !isOkta,
    offersPaperless: state.business === Business.COMMERCIAL,
    onQuestionsPress: asksQuestions ? () => navigation.navigate(Screen.REGISTER_SECURITY_QUESTIONS) : undefined,
    onRegisterPress() {
      if (form.formState.isSubmitting) return;
      Keyboard.dismiss();
      void form.handleSubmit(onSubmitPress)();
    },
    popupParams,
  };
}
