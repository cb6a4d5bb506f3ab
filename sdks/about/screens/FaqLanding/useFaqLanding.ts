/*
 * Supplies the questions screen with its labels, its press handlers and the choice between web
 * page and links.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { ContentBlockKey } from '@core/models';

import { useAboutContext } from '../../AboutContext';
import { AboutFeatures, Screen } from '../../contract';
import { ABOUT_THE_APP_TAGS } from '../../tags';

const { ACTIONS, STATES } = ABOUT_THE_APP_TAGS;

export function useFaqLanding() {
  const { content, features, metrics, navigation, webview } = useAboutContext();
  useAnalyticsOnFocus({ tag: STATES.FAQ_LANDING });

  // Reports the press, then opens the shared content screen. `key` selects the page, so it has to
  // be one under which content is stored, as the keys of the question sections are.
  function open(tag: string, key: ContentBlockKey) {
    metrics.trackAction(tag);
    navigation.navigate(Screen.CONTENT_RENDERER, { key });
  }

  return {
    labels: content.faqLanding.menuScreens,
    onTavrinFaqPress: () => open(ACTIONS.TAVRIN_FAQ, ContentBlockKey.TAVRIN_FREQUENT_QUESTIONS),
    onVideoFaqPress: () => open(ACTIONS.VIDEO_FAQ, ContentBlockKey.VIDEO_CHAT_FREQUENT_QUESTIONS),
    showWebPage: features.isEnabled(AboutFeatures.FAQ_WEBVIEW),
    webview,
  };
}
