/*
 * Tells apart the failures of validating and updating security questions. Five classes wrap the
 * error that led to them, so the original stays available for diagnosis. The bad request carries
 * an attempt value in place of a cause, and the update error carries neither.
 */
import { CustomError, WrappingError } from '@core/errors';

import type { SecurityQuestionsErrorAttempt } from '../../constants';

export class ValidateSecurityQuestionsAccountDisabledError extends WrappingError {
  constructor(cause: unknown) {
    super('ValidateSecurityQuestionsAccountDisabledError', cause);
  }
}

export class ValidateSecurityQuestionsAnswerNotMatchedError extends WrappingError {
  constructor(cause: unknown) {
    super('ValidateSecurityQuestionsAnswerNotMatchedError', cause);
  }
}

export class ValidateSecurityQuestionsInvalidEligibilityError extends WrappingError {
  constructor(cause: unknown) {
    super('ValidateSecurityQuestionsInvalidEligibilityError', cause);
  }
}

export class ValidateSecurityQuestionsMarketUnsupportedError extends WrappingError {
  constructor(cause: unknown) {
    super('ValidateSecurityQuestionsMarketUnsupportedError', cause);
  }
}

export class ValidateSecurityQuestionsServerError extends WrappingError {
  constructor(cause: unknown) {
    super('ValidateSecurityQuestionsServerError', cause);
  }
}

export class ValidateSecurityQuestionsBadRequestError extends CustomError {
  readonly securityQuestionsErrorCount: SecurityQuestionsErrorAttempt;

  /**
   * `readonly` on the parameter already makes errorAttempt a public field, set right after super
   * returns.
   */
  constructor(readonly errorAttempt: SecurityQuestionsErrorAttempt) {
    super('ValidateSecurityQuestionsBadRequestError');
    // The same value under a second name; both fields are readonly, so they stay equal.
    this.securityQuestionsErrorCount = errorAttempt;
  }
}

export class SecurityQuestionsError extends CustomError {
  constructor() {
    super('updateSecurityQuestionsError');
  }
}
