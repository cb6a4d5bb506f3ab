import { getStringProp } from '../utils/guards';

/** Texts that a service attaches to an error for the view that shows it. */
export interface UIErrorTexts {
  title?: string;
  body?: string;
  retry?: string;
}

export function getUIError<TError>(error: TError, extra: UIErrorTexts): TError {
  return error instanceof Error ? Object.assign(error, extra) : error;
}

/** The texts that `getUIError` attached; a view falls back to its own for the absent ones. */
export function getUIErrorTexts(error: unknown): UIErrorTexts {
  return {
    title: getStringProp(error, 'title'),
    body: getStringProp(error, 'body'),
    retry: getStringProp(error, 'retry'),
  };
}
