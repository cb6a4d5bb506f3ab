import { hasStatus } from '@core/errors';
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
  if (getStringProp(error, 'code') === INVALID_NUMBER) throw new SendOneTimePasswordInvalidNumberError();
  throw hasStatus(error, 400) || hasStatus(error, 429) ? new SendOneTimePasswordError() : error;
}

/** For `.catch` on a call that checks a code. */
export function throwValidateError(error: unknown): never {
  const code = getStringProp(error, 'code');
  if (code === ValidateOtpFailureReason.EXPIRED) throw new ValidateOneTimePasswordExpiredError();
  if (code === ValidateOtpFailureReason.INVALID) {
    throw new ValidateOneTimePasswordIncorrectCodeError(hasProp(error, 'count') ? Number(error.count) : 0);
  }
  if (hasStatus(error, 429)) throw new ValidateOneTimePasswordTooManyIncorrectAttemptsError();
  throw hasStatus(error, 400) && code !== ValidateOtpFailureReason.UNKNOWN
    ? new ValidateOneTimePasswordBadRequestError()
    : error;
}
