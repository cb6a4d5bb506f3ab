/*
 * Supplies the language page with labels, flags and handlers, and reports its use to metrics.
 * Choosing a language only emits an event: nothing is stored here, and the page goes on showing
 * whatever `language` the context holds.
 */
import { useEffect } from 'react';

import { handleLinkNavigation } from '@core/device';
import { AppEvent, eventBus } from '@core/events';
import { formatLabel } from '@core/format';
import { AppUrl, type Language } from '@core/models';

import { useColdStateContext } from '../../ColdStateContext';
import { ColdStateFeatures, ColdStateURLConfig } from '../../contract';
import { COLD_STATE_TAGS } from '../../tags';

const { ACTIONS, STATES } = COLD_STATE_TAGS;

export function useAppLanguage() {
  const context = useColdStateContext();
  const { content, features, language, logger, metrics, navigation, navigationHandler, styles, webviewUrlProvider } =
    context;

  // Reports the page on mount; coming back to it from a screen on top does not report it again
  // while `metrics` stays the same object.
  useEffect(() => metrics.trackState(STATES.SUPPORT.APP_LANGUAGE), [metrics]);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        // `beforeRemove` also fires when the screen goes for other reasons, such as a reset of the
        // stack, so the action type is checked before a back step is counted.
        if (['GO_BACK', 'POP'].includes(data.action.type)) metrics.trackAction(ACTIONS.SUPPORT.APP_LANGUAGE_BACK_ARROW);
      }),
    [metrics, navigation],
  );

  // The sheet's address is read from the `portalUrl` header, not from `uri`. An absent or empty
  // header throws, which the press handler catches and logs, so nothing opens.
  async function openBabelSheet() {
    const { headers } = await webviewUrlProvider.resolveUrl(ColdStateURLConfig.BABEL_SHEET);
    if (!headers?.portalUrl) throw new Error('Incorrect or missing headers: ');
    handleLinkNavigation(headers.portalUrl);
  }

  return {
    canSignIn: !context.appUnavailableErrorContext,
    getIcon: context.getIcon,
    labels: content.appLanguage,
    language,
    // 'EN' is reported as 'English' and any other code as 'Spanish', so a third language needs its
    // own case here.
    onLanguageChange(chosen: Language) {
      metrics.trackAction(
        formatLabel(ACTIONS.SUPPORT.SELECT_APP_LANGUAGE, { language: chosen === 'EN' ? 'English' : 'Spanish' }),
      );
      eventBus.emit(AppEvent.CHANGE_LANGUAGE, chosen);
    },
    onOpenBabelSheetPress: () =>
      void openBabelSheet().catch((error: unknown) => logger.warn('failed to open the language sheet', { error })),
    onSignInButtonPress: () => navigationHandler.linkTo({ action: AppUrl.LOGIN }),
    showBabelSheet: features.isEnabled(ColdStateFeatures.APP_LANGAUGE_BABEL_SHEET_PDF),
    styles: styles.appLanguage,
  };
}
