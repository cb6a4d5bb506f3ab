import { getStringProp } from '../utils/guards';
import { ServiceError } from './ServiceError';

/** Texts that a service attaches to an error for the view that shows it. */
export interface UIErrorTexts {
  title?: string;
  body?: string;
  retry?: string;
}

export function getUIError<TError>(error: TError, extra: UIErrorTexts): TError {
  return error instanceof Error ? Object.assign(error, extra) : error;
}

/**
 * The texts that `getUIError` attached; a view falls back to its own for the absent ones. The fields of a back end's
 * error body are on the error as well, but say nothing to a member.
 */
export function getUIErrorTexts(error: unknown): UIErrorTexts {
  const body = error instanceof ServiceError ? error[ServiceError.DATA] : undefined;
  const attached = (field: keyof UIErrorTexts) => {
    const text = getStringProp(error, field);
    return text === body?.[field] ? undefined : text;
  };
  return { title: attached('title'), body: attached('body'), retry: attached('retry') };
}
