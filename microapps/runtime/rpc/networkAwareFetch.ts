import { NetworkError } from '@models/lib/common/errorCodes';

import { hasProp } from '@core/utils';
import { httpFetch, type HttpRequest, type HttpResponse } from '@platform/http';

/** The status of a call that never reached the back end. Only such a failure is tried again by itself. */
export const OFFLINE_STATUS = 0;

const TIME_LIMIT = 45_000;

/** An answer that does not come from the procedure itself, such as a gateway's error page. */
class GatewayError extends Error {
  override readonly name = 'GatewayError';
  readonly data: { httpStatus: number };

  constructor(httpStatus: number) {
    super(`The back end answered ${httpStatus}`);
    this.data = { httpStatus };
  }
}

async function isProcedureAnswer(response: HttpResponse): Promise<boolean> {
  const body = await response.json().catch(() => undefined);
  return hasProp(body, 'error') || hasProp(body, 'result');
}

/**
 * Sends a call over the platform's HTTP module. The RPC client keeps only the message of what it cannot read, so
 * whatever the screens need to know of a failure is raised here. A call that was refused goes out once more if there are
 * new headers for it.
 */
export async function networkAwareFetch(
  url: string,
  request: HttpRequest,
  renewHeaders: () => Promise<Record<string, string> | undefined>,
): Promise<HttpResponse> {
  const send = (headers = request.headers) =>
    httpFetch(url, { timeoutMs: TIME_LIMIT, ...request, headers }).catch((cause: unknown) => {
      if (request.signal?.aborted) throw cause;
      throw new NetworkError('Network request failed - connection error', { cause, httpStatus: OFFLINE_STATUS });
    });
  let response = await send();
  const renewed = response.status === 401 ? await renewHeaders() : undefined;
  if (renewed) response = await send({ ...request.headers, ...renewed });
  if (await isProcedureAnswer(response)) return response;
  // A success that no procedure wrote is as broken as a failure.
  throw new GatewayError(response.ok ? 502 : response.status);
}
