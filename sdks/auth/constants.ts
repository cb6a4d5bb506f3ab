export enum AccountRecoveryOptions {
  FORGOT_USERNAME = 'forgotUsername',
  FORGOT_PASSWORD = 'forgotPassword',
}

/** The kind of identifier with which members prove who they are. */
export enum ValidateMemberIdOption {
  ACTIVATION_CODE = 'activationCode',
  EMAIL_ADDRESS = 'emailAddress',
  EMPLOYEE_ID = 'employeeId',
  MEMBER_ID = 'memberId',
  STATE_RID = 'stateRid',
  STUDENT_ID = 'studentId',
}

export const oneTimePasswordErrorCount = {
  DEFAULT: { count: 0 },
  FIRST: { count: 1 },
  SECOND: { count: 2 },
  THIRD: { count: 3 },
} as const;

export enum SecurityQuestionsErrorAttempt {
  INITIAL_ERROR_ATTEMPT = 'initialErrorAttempt',
  SECOND_ERROR_ATTEMPT = 'secondErrorAttempt',
  FINAL_ERROR_ATTEMPT = 'finalErrorAttempt',
  API_ERROR = 'apiError',
}

export enum ValidateOtpFailureReason {
  EXPIRED = 'INVALID_VALUE',
  INVALID = 'INVALID_OTP',
  UNKNOWN = 'UNKNOWN',
}

/** What an account must do before it can sign in. */
export enum PartialRegistrationIndicators {
  FORCE_SET_INITIAL_TOU = 'forceSetInitialTOU',
  FORCE_SET_LATEST_TOU = 'forceSetLatestTOU',
  FORCE_SET_SECURITY_QNA = 'forceSetSecurityQnA',
}
