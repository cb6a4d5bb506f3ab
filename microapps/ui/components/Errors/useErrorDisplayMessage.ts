import { useErrorClassification } from '@microapps/runtime';

import { getStringProp } from '@core/utils';

import { useComponentsContent } from '../../content';

/** The text for a failure. Being offline is named as such, whatever the caller has to say. */
export function useErrorDisplayMessage<T = string>(message: T | undefined, error: unknown): T | string {
  const content = useComponentsContent('screenError');
  const { type } = useErrorClassification(error);
  if (type === 'network') return content.networkOfflineMessage;
  if (message !== undefined) return message;
  if (type === 'server') return content.serverErrorMessage;
  const ownMessage = type === 'unknown' ? getStringProp(error, 'userMessage') : undefined;
  return ownMessage ?? content.unknownErrorMessage;
}
