/*
 * Gives the outcomes that stop an account recovery, or the validation of a reset-password bypass
 * token, classes of their own, so that callers can branch on the class. The constructors take no
 * arguments and pass on a fixed text, so the errors carry no member data.
 */
import { CustomError } from '@core/errors';

export class AccountRecoveryMemberHardStopError extends CustomError {
  constructor() {
    // The text has Info in it and the class name does not, so whatever matches on the text must
    // use this spelling.
    super('AccountRecoveryMemberInfoHardStopError');
  }
}

export class AccountRecoveryMemberInvalidBrandError extends CustomError {
  constructor() {
    super('AccountRecoveryMemberInfoInvalidBrandError');
  }
}

export class AccountRecoveryMemberUnder18NotRegisteredError extends CustomError {
  constructor() {
    super('AccountRecoveryMemberUnder18NotRegisteredError');
  }
}

export class AccountRecoveryMemberNotFoundError extends CustomError {
  constructor() {
    // Ends without Error, unlike the class name; the bypass token's counterpart does the same.
    super('AccountRecoveryMemberNotFound');
  }
}

/** The member has no usable registration, and is offered one. */
export class AccountRecoveryMemberInvalidRegistrationError extends CustomError {
  constructor() {
    super('AccountRecoveryMemberInvalidRegistrationError');
  }
}

export class AccountRecoveryMemberBadRequestError extends CustomError {
  constructor() {
    super('AccountRecoveryMemberBadRequestError');
  }
}

export class ValidateResetPasswordBypassTokenHardStopError extends CustomError {
  constructor() {
    super('ValidateResetPasswordBypassTokenInfoHardStopError');
  }
}

export class ValidateResetPasswordBypassTokenInvalidBrandError extends CustomError {
  constructor() {
    super('ValidateResetPasswordBypassTokenInvalidBrandError');
  }
}

export class ValidateResetPasswordBypassTokenMemberNotFoundError extends CustomError {
  constructor() {
    super('ValidateResetPasswordBypassTokenMemberNotFound');
  }
}
