export enum IncentiveEligibilityStatus {
  FAILED = 'failed',
  PENDING = 'pending',
  SUCCESS = 'success',
}

/** Activities in the app that earn incentives. */
export enum IncentiveActivityType {
  DOWNLOAD_IDCARD = 'DOWNLOAD_IDCARD',
  EOB = 'EOB',
  UNDERSTAND_PLAN = 'UNDERSTAND_PLAN',
  VIEW_CLAIMS = 'VIEW_CLAIMS',
}

export enum IncentiveAuditErrorCode {
  MHC_SDK_AUTH_FAILURE = 'MHC_SDK_AUTH_FAILURE',
  MHC_SDK_ERROR = 'MHC_SDK_ERROR',
  MHC_SDK_INIT_FAILURE = 'MHC_SDK_INIT_FAILURE',
  TAVRIN_ELIGIBILITY_ERROR = 'TAVRIN_ELIGIBILITY_ERROR',
  TAVRIN_TOKEN_ERROR = 'TAVRIN_TOKEN_ERROR',
}

export enum IncentiveAuditErrorSourceType {
  MHC_SDK_AUTH = 'MHC SDK AUTH',
  MHC_SDK_ERROR = 'MHC SDK ERROR',
  MHC_SDK_INIT = 'MHC SDK INIT',
  TAVRIN_ELIGIBILITY = 'TAVRIN ELIGIBILITY',
  TAVRIN_TOKEN = 'TAVRIN TOKEN',
}
