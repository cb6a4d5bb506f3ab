import { getErrorCode, hasStatus } from '@core/errors';
import { getStringProp, hasProp } from '@core/utils';

import { ValidateOtpFailureReason } from '../constants';
import {
  SendOneTimePasswordError,
  SendOneTimePasswordInvalidNumberError,
  ValidateOneTimePasswordBadRequestError,
  ValidateOneTimePasswordExpiredError,
  ValidateOneTimePasswordIncorrectCodeError,
  ValidateOneTimePasswordTooManyIncorrectAttemptsError,
} from '../utils/errors/oneTimePassword';

const INVALID_NUMBER = 'INVALID_NUMBER';

/** For `.catch` on a call that sends a code. */
export function throwSendError(error: unknown): never {
  if (getErrorCode(error) === INVALID_NUMBER) throw new SendOneTimePasswordInvalidNumberError();
  throw hasStatus(error, 400) || hasStatus(error, 429) ? new SendOneTimePasswordError() : error;
}

const getFailureReason = (answer: unknown) => getStringProp(answer, 'failureReason') ?? getErrorCode(answer);

/** What is wrong with a code, if the answer says so. Some refusals come with a success status. */
export function getCodeError(answer: unknown): Error | undefined {
  const reason = getFailureReason(answer);
  if (reason === ValidateOtpFailureReason.EXPIRED) return new ValidateOneTimePasswordExpiredError();
  if (reason !== ValidateOtpFailureReason.INVALID) return undefined;
  return new ValidateOneTimePasswordIncorrectCodeError(hasProp(answer, 'count') ? Number(answer.count) : 0);
}

/** For `.catch` on a call that checks a code. */
export function throwValidateError(error: unknown): never {
  const codeError = getCodeError(error);
  if (codeError) throw codeError;
  if (hasStatus(error, 429)) throw new ValidateOneTimePasswordTooManyIncorrectAttemptsError();
  throw hasStatus(error, 400) && getFailureReason(error) !== ValidateOtpFailureReason.UNKNOWN
    ? new ValidateOneTimePasswordBadRequestError()
    : error;
}
