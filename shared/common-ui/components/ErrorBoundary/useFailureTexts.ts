import { getUIErrorTexts, type UIErrorTexts } from '@core/errors';
import { useSpokenText } from '@platform/accessibility/useSpokenText';

import { useContent } from '../../theming/ComponentsContext';
import { useIsOffline } from '../Alert/InlineAlert';
import { useLogging } from '../Alert/useLogging';

/** The kit's words for a failure that brings none of its own. */
export function useDefaultFailureTexts(): Required<UIErrorTexts> {
  const texts = useContent('errorBoundary');
  const { offlineBody, offlineTitle } = useContent('alert');
  return useIsOffline() ? { body: offlineBody, retry: texts.retry, title: offlineTitle } : texts;
}

/** The error's own texts over the given ones. The failure is spoken and logged. */
export function useFailureTexts<Texts extends UIErrorTexts>(error: unknown, fallback: Texts, componentName: string) {
  const own = getUIErrorTexts(error);
  const title: Texts['title'] | string = own.title ?? fallback.title;
  const body = own.body ?? fallback.body;
  useLogging({ body, componentName, level: 'error', title });
  useSpokenText(title ?? body ?? '');
  return { body, retry: own.retry ?? fallback.retry, title };
}
