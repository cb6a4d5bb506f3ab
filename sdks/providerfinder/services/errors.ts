import { CustomError } from '@core/errors';

/** The back end refuses a change of doctor. */
export class ValidatePcpError extends CustomError {
  constructor(readonly errorCode: string) {
    super('ValidatePcpError');
  }
}
