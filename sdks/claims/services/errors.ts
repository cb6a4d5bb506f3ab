import { CustomError } from '@core/errors';

/** The date of service lies outside the member's coverage. */
export class OutOfServiceDateError extends CustomError {
  constructor() {
    super('OutOfServiceDateError');
  }
}

/** The back end answered, but did not take the claim. */
export class DefaultSubmitClaimError extends CustomError {
  constructor() {
    super('DefaultSubmitClaimError');
  }
}

export class InvalidAccountNumberError extends CustomError {
  /** `code` is a `Claims.BankErrorCode`, or another code of the bank's. */
  constructor(readonly errorCode: { code: string }) {
    super('InvalidAccountNumberError');
  }
}
