import { getErrorMessage, ServiceError, ServiceErrorType } from '@core/errors';
import { isPlainObject } from '@core/utils';
import type { HttpResponse } from '@platform/http';

import { normalizeHeaders } from './responseBody';

function parseErrorBody(text: string | undefined): Record<string, unknown> {
  try {
    const data: unknown = text?.startsWith('{') ? JSON.parse(text) : undefined;
    return isPlainObject(data) ? data : {};
  } catch {
    return {};
  }
}

export function connectionError(cause: unknown): ServiceError {
  const message = getErrorMessage(cause) ?? 'Connectivity Error';
  return new ServiceError({ [ServiceError.TYPE]: ServiceErrorType.CONNECTION, message, status: 0 }, { cause });
}

export function minimumVersionError(version: string): ServiceError {
  return new ServiceError({
    [ServiceError.TYPE]: ServiceErrorType.MINIMUM_APP_VERSION,
    message: `minimum app version: ${version}`,
  });
}

export async function refusalError(response: HttpResponse): Promise<ServiceError> {
  // The status alone tells callers enough when the body breaks off.
  const bodyString = await response.text().catch(() => undefined);
  const data = parseErrorBody(bodyString);
  return new ServiceError({
    [ServiceError.TYPE]: ServiceErrorType.UNKNOWN,
    [ServiceError.BODY_STRING]: bodyString,
    [ServiceError.DATA]: data,
    message: 'unknown service error',
    ...data,
    headers: normalizeHeaders(response),
    status: response.status,
    url: response.url,
  });
}
