import { CustomError } from '@core/errors';
import { UnsettledWriteError } from '@core/service';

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

/** The back end has no such draft any more, and lists no claim that came of it. */
export class MissingDraftError extends UnsettledWriteError {}

export class InvalidAccountNumberError extends CustomError {
  /** `code` is a `Claims.BankErrorCode`, or another code of the bank's. */
  constructor(readonly errorCode: { code: string }) {
    super('InvalidAccountNumberError');
  }
}
