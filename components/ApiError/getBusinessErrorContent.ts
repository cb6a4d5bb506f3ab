import { texts } from '../texts';

/** What is left of a failed call. */
export interface ApiErrorResponse {
  data?: { errorCode?: number | string; serial?: number | string };
  status?: number | string;
}

/** Messages by business code or status, each bare or after "err", and by the keys of the defaults. */
export type ErrorContent = Readonly<Record<string, string | undefined>>;

/** The message of the response's business code, else of its status, else the default one. */
export function getBusinessErrorContent(
  response: ApiErrorResponse | undefined,
  content: ErrorContent = {},
  defaultKey?: string,
  statusKey = '',
  generic = texts.en.requestFailed,
): string {
  const getMessage = (key: string) => (Object.hasOwn(content, key) ? content[key] : undefined);
  const findMessage = (value: number | string | undefined = '') =>
    value === '' ? undefined : getMessage(`err${value}`) || getMessage(String(value));

  return (
    findMessage(response?.data?.errorCode) ||
    findMessage(statusKey || response?.status) ||
    getMessage(defaultKey ?? '') ||
    generic
  );
}
