/*
 * Carries out account creation: it checks the chosen name, sends the request in its Okta or
 * non-Okta form and leads the user to the next screen. A repeater wraps the create call, because
 * an attempt may end without a known outcome and a later one may then find the account already
 * made. Failures open a popup, whereas success clears the registration state and rebuilds the
 * navigation stack. The form and the name verdicts come from their own hooks and are handed on to
 * the screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { callPhoneNumber } from '@core/device';
import { isConnectionError } from '@core/errors';
import { digitsOf } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Business, ContactInfoSubType } from '@core/models';
import { createRepeater, UnsettledWriteError } from '@core/service';

import { useAuthContext } from '../../AuthContext';
import { AuthFeatures } from '../../contract';
import { useErrorPopup } from '../../hooks/useErrorPopup';
import { useProvenStep } from '../../hooks/useProvenStep';
import { useRegistration } from '../../hooks/useRegistration';
import { Screen } from '../../navigation/routes';
import { setDeviceFingerprint } from '../../services/accounts/deviceFingerprint';
import { initialRegistrationState } from '../../state/registration';
import { REGISTRATION_TAGS } from '../../tags';
import { UsernameTakenError, ValidateMemberInfoAlreadyRegisteredError } from '../../utils/errors/registration';
import { useCreateAccountForm, type CreateAccountValues } from './useCreateAccountForm';
import { useUsernameAvailability } from './useUsernameAvailability';

const { ACTIONS, STATES } = REGISTRATION_TAGS;

/**
 * What is remembered of an attempt. wasFree records whether the name was known to be available
 * beforehand, which decides how a later "taken" answer is read.
 */
type Credentials = Pick<CreateAccountValues, 'password' | 'username'> & { wasFree: boolean };

/** A name that wasn't known to be free may be somebody else's. */
const isRefusedAsSecond = (error: unknown, first: Credentials, second: Credentials) =>
  error instanceof ValidateMemberInfoAlreadyRegisteredError ||
  (error instanceof UsernameTakenError && first.wasFree && first.username === second.username);

export function useCreateAccount() {
  const { content, features, logger, metrics, navigation, registrationService, secureStorage, setState, state } =
    useAuthContext();
  const stack = useNavigation<typeof navigation>();
  const { isOkta, memberInfo: memberInformation, registrationData } = useRegistration();
  const { caregiver, securityQuestions } = registrationData;
  const form = useCreateAccountForm();
  const availability = useUsernameAvailability();
  const { close, open, openConnectionFailure, popupParams } = useErrorPopup();
  const { errors } = content.createAccount;
  // Kept in state so that one repeater lasts for the life of the screen. A new one per render
  // would forget earlier attempts.
  const [repeater] = useState(() => createRepeater(isRefusedAsSecond));
  const asksQuestions = features.isEnabled(AuthFeatures.REGISTRATION_SERVICE_SECURITY_QUESTIONS);
  useProvenStep();
  useAnalyticsOnFocus({ tag: STATES.REGISTRATION_ACCOUNT_REGISTRATION });

  // Opens the popup with the shared button texts. Its secondary button calls the help desk.
  function setError(message: { body: string; title: string }) {
    const { primaryButton, secondaryButton } = errors;
    const onSecondaryPress = () => callPhoneNumber(content.helpDeskNumber);
    open({ ...message, onSecondaryPress, primaryButton, secondaryButton });
  }

  // The part common to both kinds of request. The recovery number is reduced to its digits here.
  function requestOf({ email, paperlessPreference, password, recoveryNumber, username }: CreateAccountValues) {
    return {
      email,
      memberInformation,
      paperlessPreference,
      password,
      recoveryNumber: digitsOf(recoveryNumber),
      username,
    };
  }

  function createAccountOkta(values: CreateAccountValues) {
    return registrationService.createDigitalAccountOKTA({
      ...requestOf(values),
      touAccepted: values.termsOfUseAccepted,
    });
  }

  // Unlike the Okta request, this one carries the caregiver, the security questions and the
  // recovery number as an account recovery contact for text messages.
  function createAccount(values: CreateAccountValues) {
    const request = requestOf(values);
    return registrationService.createDigitalAccount({
      ...request,
      accountRecovery: { phoneNumber: request.recoveryNumber, type: ContactInfoSubType.TEXT },
      caregiverInformation: caregiver,
      securityQuestions,
    });
  }

  // Ends the registration for the given account name. A caregiver goes to the success screen, and
  // anyone else to the Okta login with the name passed along. Index 1 makes that second route the
  // visible one, with login beneath.
  function finish(username: string, fromRegistration = true) {
    if (memberInformation.fingerprint) setDeviceFingerprint(username, memberInformation.fingerprint, secureStorage);
    metrics.trackAction(ACTIONS.REGISTRATION_SUCCESS);
    const next = caregiver
      ? { name: Screen.CAREGIVER_REGISTRATION_SUCCESS }
      : { name: Screen.OKTA_LOGIN, params: { fromRegistration, username } };
    // Going back must lead to the login screen, not into a registration that is over, and whoever has gone back a step
    // meanwhile must not stay in it.
    stack.reset({ index: 1, routes: [{ name: Screen.LOGIN }, next] });
    // The stack is reset first, so the registration data is cleared only after the screens that
    // read it have been told to go.
    setState({ registration: initialRegistrationState, twoFactorAuthentication: {} });
  }

  // Handles the case where the account that exists was made by an earlier attempt with another
  // name or password. Both closing and confirming the popup lead on to login under that earlier
  // name.
  function tellEarlier({ username }: Credentials) {
    const leadOn = () => {
      close();
      // Its notice would speak of the new password.
      finish(username, false);
    };
    const { accountExists, primaryButton } = errors;
    open({ ...accountExists, onClosePress: leadOn, onPrimaryPress: leadOn, primaryButton });
  }

  // Goes through handleSubmit, so a retry from the connection popup validates the form again.
  const submit = () => void form.handleSubmit(onSubmitPress)();

  async function onSubmitPress(values: CreateAccountValues) {
    const { password, username } = values;
    // The name may be taken by the account that this very form has created.
    const isNew = !repeater.isUnsettled((sent) => sent.username === username);
    // Stops before anything is tracked or sent. A name with no verdict yet passes, and the service
    // decides.
    if (isNew && availability.verdicts.get(username)?.isTaken) return setError(errors.accountValidate);
    // No popup is needed: the screen shows its own message once the form counts as submitted
    // without questions.
    if (asksQuestions && !securityQuestions) return undefined;
    metrics.trackAction(ACTIONS.REGISTRATION_ACCOUNT_REGISTRATION_REGISTER_BUTTON);
    try {
      // Skipped for a name whose earlier attempt is unsettled, since this check could refuse the
      // user's own account.
      if (isOkta && isNew) await registrationService.validateDigitalAccount({ memberInformation, password, username });
    } catch (error) {
      return isConnectionError(error) ? openConnectionFailure(submit) : setError(errors.accountValidate);
    }
    try {
      const create = isOkta ? createAccountOkta : createAccount;
      // A missing verdict counts as not free. If "taken" comes back on a repeat, it then isn't
      // read as proof that the first attempt succeeded.
      const wasFree = isOkta || availability.verdicts.get(username)?.isTaken === false;
      const account = await repeater.run({ password, username, wasFree }, () => create(values));
      // The result names the credentials that the account really has. If the first attempt sent
      // password A and this one B, and the account turns out to hold A, the user is told so
      // instead of being led on with B.
      if (account.username !== username || account.password !== password) return tellEarlier(account);
    } catch (error) {
      logger.warn('Error in create account', { error });
      // Tested first because the outcome is unknown here, so the message must not claim that
      // creation failed.
      if (error instanceof UnsettledWriteError) return setError(errors.accountUnsettled);
      if (!(error instanceof UsernameTakenError)) return setError(errors.accountCreate);
      // Records the refusal among the verdicts, so the field shows it too and the next submission
      // of that name stops early.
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
      // A press that finds a submission running is dropped, so it starts no second one.
      if (form.formState.isSubmitting) return;
      Keyboard.dismiss();
      submit();
    },
    popupParams,
  };
}
