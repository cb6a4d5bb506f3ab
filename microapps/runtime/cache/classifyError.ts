import { hasProp } from '@core/utils';

export interface ErrorClassification {
  type: 'client' | 'network' | 'server' | 'unknown';
  /** False only when the back end says that trying again is of no use. */
  isRetryable: boolean;
  requestId?: string;
}

const NETWORK_CODES = new Set<unknown>(['NETWORK_ERROR', 'TIMEOUT']);
const NETWORK_MESSAGES = /network|connection|offline|timed out|timeout/i;

/** An RPC error carries the back end's fields in `data`, and a failure of the transport in its cause's. */
function readField(error: unknown, field: string): unknown {
  if (hasProp(error, field)) return error[field];
  const data = hasProp(error, 'data') ? error.data : undefined;
  if (hasProp(data, field)) return data[field];
  return hasProp(error, 'cause') ? readField(error.cause, field) : undefined;
}

export function getHttpStatus(error: unknown): number | undefined {
  const status = readField(error, 'httpStatus');
  return typeof status === 'number' ? status : undefined;
}

function typeOf(error: unknown): ErrorClassification['type'] {
  const status = getHttpStatus(error);
  if (NETWORK_CODES.has(readField(error, 'code')) || status === 0) return 'network';
  if (status !== undefined && status >= 400) return status >= 500 ? 'server' : 'client';
  return hasProp(error, 'message') && NETWORK_MESSAGES.test(String(error.message)) ? 'network' : 'unknown';
}

/** An answer that never came, or that only a gateway wrote: the back end may have done what was asked. */
export function isAnswerLost(error: unknown): boolean {
  const status = getHttpStatus(error);
  return status === 502 || status === 504 || typeOf(error) === 'network';
}

/** Sorts whatever went wrong into the kinds that a screen has words for. */
export function classifyError(error: unknown): ErrorClassification {
  const requestId = readField(error, 'requestId');
  return {
    type: typeOf(error),
    isRetryable: readField(error, 'retryable') !== false,
    ...(typeof requestId === 'string' && { requestId }),
  };
}
