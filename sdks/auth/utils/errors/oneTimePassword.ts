/*
 * Separates the ways in which sending or validating a one-time password can fail, so that callers
 * can branch on the class. Only the incorrect code carries data, its count.
 */
import { CustomError } from '@core/errors';

export class SendOneTimePasswordError extends CustomError {
  constructor() {
    super('sendOneTimePasswordError');
  }
}

export class SendOneTimePasswordInvalidNumberError extends CustomError {
  constructor() {
    super('sendOneTimePasswordInvalidNumberError');
  }
}

export class ValidateOneTimePasswordIncorrectCodeError extends CustomError {
  /** `count` is the number of tries that the back end still allows. */
  constructor(readonly count: number) {
    // The count stays out of the text, so the message is the same whether 2 tries are left or
    // none.
    super('validateOneTimePasswordIncorrectCodeError');
  }
}

/** The back end takes no further code. */
export class ValidateOneTimePasswordBadRequestError extends CustomError {
  constructor() {
    super('validateOneTimePasswordBadRequestError');
  }
}

export class ValidateOneTimePasswordExpiredError extends CustomError {
  constructor() {
    super('validateOneTimePasswordServerExpired');
  }
}

export class ValidateOneTimePasswordTooManyIncorrectAttemptsError extends CustomError {
  constructor() {
    super('validateOneTimePasswordTooManyIncorrectAttemptsError');
  }
}
