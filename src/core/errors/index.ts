export { CustomError, WrappingError } from './CustomError';
export { getDcsErrorCode, getErrorCode, getErrorMessage, hasStatus, isErrorResponse, onNotFound } from './inspect';
export { isAnswerLost, isOutcomeUnknown } from './isAnswerLost';
export { isConnectionError, isUnreadable, ServiceError, ServiceErrorType } from './ServiceError';
export { getUIError, getUIErrorTexts, type UIErrorTexts } from './uiError';
export { TimeoutError, withTimeout } from './withTimeout';
