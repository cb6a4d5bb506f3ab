import { CustomError } from '@core/errors';

/** The back end refused a batch of log entries; sending it again would not help. */
export class LoggingBadRequestError extends CustomError {
  constructor(cause: unknown) {
    super('LoggingBadRequestError', { cause });
  }
}
