/*
 * Turns what goes wrong with a service call into a ServiceError: no usable answer, a demand for a
 * newer app, or a refusal by the back end. The builders return the error and leave throwing to the
 * caller.
 */
import { getErrorMessage, ServiceError, ServiceErrorType } from '@core/errors';
import { isPlainObject } from '@core/utils';
import type { HttpResponse } from '@platform/http';

import { normalizeHeaders } from './responseBody';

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
  const body = await response.json().catch(() => undefined);
  const data = isPlainObject(body) ? body : {};
  // The order matters: a message or code in the body replaces the default, while headers, status
  // and url come last. A body with status 404 on a 500 answer thus still gives 500.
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
