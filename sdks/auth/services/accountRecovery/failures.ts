import { getErrorCode, hasStatus } from '@core/errors';
import { getStringProp, hasProp } from '@core/utils';

import { SecurityQuestionsErrorAttempt } from '../../constants';
import {
  AccountRecoveryMemberBadRequestError,
  AccountRecoveryMemberHardStopError,
  AccountRecoveryMemberInvalidBrandError,
  AccountRecoveryMemberInvalidRegistrationError,
  AccountRecoveryMemberNotFoundError,
  AccountRecoveryMemberUnder18NotRegisteredError,
  ValidateResetPasswordBypassTokenHardStopError,
  ValidateResetPasswordBypassTokenInvalidBrandError,
  ValidateResetPasswordBypassTokenMemberNotFoundError,
} from '../../utils/errors/accountRecovery';
import {
  ValidateSecurityQuestionsAccountDisabledError,
  ValidateSecurityQuestionsAnswerNotMatchedError,
  ValidateSecurityQuestionsBadRequestError,
  ValidateSecurityQuestionsInvalidEligibilityError,
  ValidateSecurityQuestionsMarketUnsupportedError,
  ValidateSecurityQuestionsServerError,
} from '../../utils/errors/securityQuestions';
import { RecoveryErrorCode, SecurityQuestionsFailure } from './wire';

export function throwMemberSearchError(error: unknown): never {
  switch (getErrorCode(error)) {
    case RecoveryErrorCode.UNREGISTERED_MEMBER:
      throw new AccountRecoveryMemberInvalidRegistrationError();
    case RecoveryErrorCode.UNREGISTERED_MINOR:
      throw new AccountRecoveryMemberUnder18NotRegisteredError();
    case RecoveryErrorCode.MEMBER_NOT_FOUND:
      throw new AccountRecoveryMemberNotFoundError();
    default:
      throw hasStatus(error, 400) ? new AccountRecoveryMemberBadRequestError() : error;
  }
}

export function getBypassTokenError(error: unknown): unknown {
  if (error instanceof AccountRecoveryMemberHardStopError) return new ValidateResetPasswordBypassTokenHardStopError();
  if (error instanceof AccountRecoveryMemberInvalidBrandError)
    return new ValidateResetPasswordBypassTokenInvalidBrandError();
  const isUnknownToken = getErrorCode(error) === RecoveryErrorCode.MEMBER_NOT_FOUND;
  return isUnknownToken ? new ValidateResetPasswordBypassTokenMemberNotFoundError() : error;
}

/** By the number of tries that are left. */
const ATTEMPTS = [
  SecurityQuestionsErrorAttempt.FINAL_ERROR_ATTEMPT,
  SecurityQuestionsErrorAttempt.SECOND_ERROR_ATTEMPT,
  SecurityQuestionsErrorAttempt.INITIAL_ERROR_ATTEMPT,
];

export function getValidateSecurityQuestionsError(error: unknown): Error {
  switch (getStringProp(error, 'authErr')) {
    case SecurityQuestionsFailure.ACCOUNT_DISABLED:
      return new ValidateSecurityQuestionsAccountDisabledError(error);
    case SecurityQuestionsFailure.INVALID_ELIGIBILITY:
      return new ValidateSecurityQuestionsInvalidEligibilityError(error);
    case SecurityQuestionsFailure.MARKET_UNSUPPORTED:
      return new ValidateSecurityQuestionsMarketUnsupportedError(error);
    case SecurityQuestionsFailure.ANSWER_NOT_MATCHED: {
      const attempt = hasProp(error, 'count') ? ATTEMPTS[Number(error.count)] : undefined;
      return attempt
        ? new ValidateSecurityQuestionsBadRequestError(attempt)
        : new ValidateSecurityQuestionsAnswerNotMatchedError(error);
    }
    default:
      return hasStatus(error, 400)
        ? new ValidateSecurityQuestionsBadRequestError(SecurityQuestionsErrorAttempt.API_ERROR)
        : new ValidateSecurityQuestionsServerError(error);
  }
}
