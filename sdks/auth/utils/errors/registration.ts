/*
 * Gives the outcomes that stop a registration classes of their own. They add no fields, and each
 * text equals its class name, so a logged message leads straight to the class.
 */
import { CustomError } from '@core/errors';

export class ValidateMemberInfoAlreadyRegisteredError extends CustomError {
  constructor() {
    // Written out and not read from the constructor, so the text survives a minifier that renames
    // classes.
    super('ValidateMemberInfoAlreadyRegisteredError');
  }
}

export class ValidateMemberInfoHardStopError extends CustomError {
  constructor() {
    super('ValidateMemberInfoHardStopError');
  }
}

export class ValidateMemberInfoInvalidBrandError extends CustomError {
  constructor() {
    super('ValidateMemberInfoInvalidBrandError');
  }
}

export class ValidateMemberInfoMemberNotFoundError extends CustomError {
  constructor() {
    super('ValidateMemberInfoMemberNotFoundError');
  }
}

export class ValidateMemberInfoMultipleMembersFoundError extends CustomError {
  constructor() {
    super('ValidateMemberInfoMultipleMembersFoundError');
  }
}

export class ValidateMemberInfoActivationCodeExpiredError extends CustomError {
  constructor() {
    super('ValidateMemberInfoActivationCodeExpiredError');
  }
}

export class ValidateMemberInfoContactUidError extends CustomError {
  constructor() {
    super('ValidateMemberInfoContactUidError');
  }
}

/**
 * Shares no parent with the already-used error except CustomError, so a handler for both has to
 * name both.
 */
export class ValidateHcidBypassTokenExpiredError extends CustomError {
  constructor() {
    super('ValidateHcidBypassTokenExpiredError');
  }
}

export class ValidateHcidBypassTokenAlreadyUsedError extends CustomError {
  constructor() {
    super('ValidateHcidBypassTokenAlreadyUsedError');
  }
}

/**
 * Has no Validate prefix, so matching messages by that prefix misses it.
 */
export class UsernameTakenError extends CustomError {
  constructor() {
    super('UsernameTakenError');
  }
}
