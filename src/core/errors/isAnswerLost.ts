import { hasStatus } from './inspect';
import { isConnectionError } from './ServiceError';
import { TimeoutError } from './withTimeout';

/** A gateway's word that the back end behind it has not answered. */
const GATEWAY_FAILURES = [502, 504];

/** Whether nobody knows what became of the call: the back end may have done it. Any other failure is a refusal. */
export function isAnswerLost(error: unknown): boolean {
  const isGatewayFailure = GATEWAY_FAILURES.some((status) => hasStatus(error, status));
  return isGatewayFailure || isConnectionError(error) || error instanceof TimeoutError;
}

/** The same of a write that is settled: a success that lacks something, or breaks off, tells as little. */
export const isOutcomeUnknown = (error: unknown): boolean =>
  isAnswerLost(error) || error instanceof TypeError || error instanceof SyntaxError;
