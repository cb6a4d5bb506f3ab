/*
 * Holds the state behind the one-time code screen: the input, the last recorded failure and the
 * lock on resending. The caller supplies `submit` and `resend`, and both run through `useAction`,
 * whose second function handles a rejection. A failure first goes to the caller's own handler and
 * then becomes a banner or the error modal. An attempt recorded as `THIRD` blocks submitting until
 * a resend resets it.
 */
import { useEffect, useState } from 'react';

import { isConnectionError } from '@core/errors';
import { showErrorModal } from '@core/events';
import { useAction } from '@core/hooks';
import { usePageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { HelpDeskText } from '../../components/HelpDeskText';
import { oneTimePasswordErrorCount } from '../../constants';
import type { OtpContact } from '../../services/otpContacts';
import {
  ValidateOneTimePasswordBadRequestError,
  ValidateOneTimePasswordIncorrectCodeError,
} from '../../utils/errors/oneTimePassword';

export const ONE_TIME_CODE_LENGTH = 6;
/**
 * Lets "12345" be submitted as well as "123456".
 */
const OKTA_VOICE_CODE_LENGTH = 5;
/** In milliseconds. */
const SECONDS_DISABLE_RESEND_BUTTON = 30_000;

const { DEFAULT, FIRST, SECOND, THIRD } = oneTimePasswordErrorCount;

interface Inputs {
  /** Whose banner texts are shown. */
  flow: 'accountRecovery' | 'registration';
  /** An unexpected failure shows the app's error modal in place of a banner. */
  genericErrors?: boolean;
  onResendError: (error: unknown) => void;
  onSubmitError: (error: unknown) => void;
  resend: () => Promise<void>;
  /** Checks the code and moves on, or rejects. */
  submit: (code: string, rememberDevice: boolean) => Promise<void>;
}

/** The typed code, the count of wrong ones, and the lock on asking for another. */
export function useValidateOneTimePassword({
  flow,
  genericErrors,
  onResendError,
  onSubmitError,
  resend,
  submit,
}: Inputs) {
  const { content } = useAuthContextOnly();
  const { addAlert, addError, clearAlerts } = usePageAlert();
  const [securityCodeInput, setSecurityCodeInput] = useState('');
  const [rememberDevice, setRememberDevice] = useState(true);
  // Holds one of the shared constants rather than a copy, because `canSubmit` compares it with
  // `THIRD` by identity.
  const [validateSecurityCodeError, setValidateSecurityCodeError] = useState<{ count: number }>(DEFAULT);
  const [isResendDisabled, setIsResendDisabled] = useState(false);
  const messages = content.validateOneTimePassword.bannerMessages[flow];

  // The cleanup cancels the timer when the screen goes away, so no state is set after that.
  useEffect(() => {
    if (!isResendDisabled) return undefined;
    const timer = setTimeout(() => setIsResendDisabled(false), SECONDS_DISABLE_RESEND_BUTTON);
    return () => clearTimeout(timer);
  }, [isResendDisabled]);

  function countAttempt(attempt: { count: number }, message: { body: string; title: string }) {
    setValidateSecurityCodeError(attempt);
    addError(message);
  }

  function showFailure(error: unknown) {
    if (error instanceof ValidateOneTimePasswordIncorrectCodeError) {
      if (error.count === SECOND.count) return countAttempt(SECOND, messages.firstAttemptError);
      if (error.count === FIRST.count) return countAttempt(FIRST, messages.secondAttempt);
      // A wrong code with any other count shows a banner without changing the recorded attempt.
      return addError(messages.wrongCodeError);
    }
    if (error instanceof ValidateOneTimePasswordBadRequestError) return countAttempt(THIRD, messages.thirdAttempt);
    // Connection failures are told apart before `genericErrors` is looked at, so they get a banner
    // in both modes.
    if (isConnectionError(error)) return addError(content.oktaLoginInterstitial.failures.connection);
    if (genericErrors) return showErrorModal();
    return addError({
      title: messages.firstAttemptError.title,
      body: <HelpDeskText number={content.helpDeskNumber} text={messages.apiError.body} />,
    });
  }

  const canSubmit =
    [ONE_TIME_CODE_LENGTH, OKTA_VOICE_CODE_LENGTH].includes(securityCodeInput.length) &&
    validateSecurityCodeError !== THIRD;

  const submission = useAction(
    async () => {
      clearAlerts();
      await submit(securityCodeInput, rememberDevice);
    },
    (error) => {
      onSubmitError(error);
      showFailure(error);
    },
  );

  const resending = useAction(
    async () => {
      setSecurityCodeInput('');
      clearAlerts();
      // The lock and the reset come before the request, so the button stays disabled for its 30
      // seconds even if the resend fails, and the attempts start over either way.
      setIsResendDisabled(true);
      setValidateSecurityCodeError(DEFAULT);
      await resend();
      addAlert({ ...messages.resendSuccess, type: 'success' });
    },
    (error) => {
      onResendError(error);
      addError(messages.resendFail);
    },
  );

  return {
    canSubmit,
    isResendDisabled,
    isResending: resending.loading,
    isSubmitting: submission.loading,
    onResendSecurityCodePress: () => void resending.run(),
    onSubmitOneTimePasswordPress() {
      if (canSubmit) void submission.run();
    },
    rememberDevice,
    securityCodeInput,
    setRememberDevice,
    setSecurityCodeInput,
    showTrustDeviceOption: true,
  };
}

/**
 * Derived from the hook's return type, so a value added there reaches the screen's model as well.
 * `showTrustDeviceOption` widens to boolean, which lets a controller override it with false.
 */
export interface ValidateOneTimePasswordModel extends ReturnType<typeof useValidateOneTimePassword> {
  /** Where the code went. */
  contact?: Pick<OtpContact, 'channel' | 'value'>;
  onSecurityQuestionsPress?: () => void;
}
