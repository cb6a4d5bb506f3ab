import { getStringProp, hasProp } from '../utils/guards';

export interface ErrorResponse {
  code: string;
}

/** Some answers say by a code, too, that all went well. */
const SUCCESS_CODE = /^(0+|20\d|ok|success)?$/i;

/** The back end's error bodies carry a text `code`, and sometimes arrive with a success status. */
export function isErrorResponse(value: unknown): value is ErrorResponse {
  return !SUCCESS_CODE.test(getStringProp(value, 'code') ?? '');
}

export function getErrorMessage(error: unknown): string | undefined {
  return getStringProp(error, 'message') || undefined;
}

export function hasStatus(error: unknown, status: number): boolean {
  return hasProp(error, 'status') && error.status === status;
}

/** For `.catch`, where a 404 means "nothing there": `call.catch(onNotFound([]))`. Other failures pass on. */
export function onNotFound<T>(emptyResult: T): (error: unknown) => T {
  return (error) => {
    if (hasStatus(error, 404)) return emptyResult;
    throw error;
  };
}

/** The code of the first entry in an error body's `errors`, or else in its `exceptions`. */
export function getDcsErrorCode(body: unknown): string | undefined {
  const entries = hasProp(body, 'errors') ? body.errors : hasProp(body, 'exceptions') ? body.exceptions : undefined;
  return Array.isArray(entries) ? getStringProp(entries[0], 'code') : undefined;
}

/** The code with which a back end has refused a call, wherever its error body holds it. */
export function getErrorCode(error: unknown): string | undefined {
  return getStringProp(error, 'code') ?? getDcsErrorCode(error);
}
