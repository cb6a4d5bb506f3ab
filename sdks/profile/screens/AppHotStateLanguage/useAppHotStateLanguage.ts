import { openLink } from '@core/device';
import { AppEvent, eventBus } from '@core/events';
import { useAnalyticsOnFocus } from '@core/hooks';
import type { WebviewUrlProvider } from '@core/host';
import { type Language, WebviewURLConfig } from '@core/models';
import { useUnknownSdkContext } from '@core/sdk';
import { consoleLog } from '@core/utils';

import type { AccountSettingsContent } from '../../content';

export interface AppHotStateLanguageProps {
  getWebviewUrlProvider: () => WebviewUrlProvider;
  /** Whether the brand has a document on getting help in other languages. */
  hasBabelSheet: boolean;
  labels: AccountSettingsContent['appLanguage'];
  language: Language;
  tags: {
    ACTIONS: Record<'APP_LANGUAGE_ENGLISH' | 'APP_LANGUAGE_SPANISH', string>;
    STATES: Record<'APP_LANGUAGE', string>;
  };
}

export function useAppHotStateLanguage({ getWebviewUrlProvider, tags: { ACTIONS, STATES } }: AppHotStateLanguageProps) {
  const { metrics, theme } = useUnknownSdkContext();
  useAnalyticsOnFocus({ tag: STATES.APP_LANGUAGE });

  function onLanguageChange(language: Language) {
    metrics.trackAction(language === 'EN' ? ACTIONS.APP_LANGUAGE_ENGLISH : ACTIONS.APP_LANGUAGE_SPANISH);
    eventBus.emit(AppEvent.CHANGE_LANGUAGE, language);
  }

  async function openBabelSheet() {
    const { headers } = await getWebviewUrlProvider().resolveUrl(WebviewURLConfig.HOT_STATE_BABEL_SHEET);
    if (typeof headers?.portalUrl !== 'string') throw new Error('Incorrect or missing headers: ');
    await openLink(headers.portalUrl);
  }

  return { onLanguageChange, onOpenBabelSheetPress: () => void openBabelSheet().catch(consoleLog.warn), theme };
}
