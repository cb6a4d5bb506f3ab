import { CustomError } from '@core/errors';

import type { LoginResult } from '../../services/login/types';

/** The member is known, and has to do something before the login can go on. */
export abstract class LoginInterruptedError extends CustomError {
  // Private, so that logging the error does not list the member's data.
  readonly #loginResult: LoginResult;

  constructor(message: string, loginResult: LoginResult) {
    super(message);
    this.#loginResult = loginResult;
  }

  get loginResult(): LoginResult {
    return this.#loginResult;
  }
}

export class LoginTermsOfUseError extends LoginInterruptedError {
  constructor(loginResult: LoginResult) {
    super('LoginTermsOfUseError', loginResult);
  }
}

export class LoginCaregiverReattestationRequiredError extends LoginInterruptedError {
  constructor(loginResult: LoginResult) {
    super('LoginCaregiverReattestationRequiredError', loginResult);
  }
}

export class LoginContactUpdateRequiredError extends LoginInterruptedError {
  constructor(loginResult: LoginResult) {
    super('LoginContactUpdateRequiredError', loginResult);
  }
}

/** The back end asks for a second factor, which the app has no step for at login. */
export class LoginTwoFactorRequiredError extends CustomError {
  constructor() {
    super('LoginTwoFactorRequiredError');
  }
}

/** The member has left the login before it ended. */
export class LoginLeftError extends CustomError {
  constructor() {
    super('LoginLeftError');
  }
}

/** The prompt was cancelled, or the stored credential is gone or no longer accepted. */
export class BiometricLoginUnavailableError extends CustomError {
  constructor() {
    super('BiometricLoginUnavailableError');
  }
}

export class TermsOfUseError extends CustomError {
  constructor(cause: unknown) {
    super('updateTermsOfUseError', { cause });
  }
}
