/*
 * Decides what the assistant's greeting says and when its introduction drawer is open. The
 * greeting hook wraps the drawer hook, keeps the drawer's open function for its own link, and
 * passes the rest on as welcomeDrawer. Header and greeting texts are chosen from feature flags and
 * the member's first name.
 */
import { useState } from 'react';

import { formatLabel, titleCaseFormat } from '@core/format';
import { useApi } from '@core/hooks';

import { DASHBOARD_TAGS, DashboardFeatures } from '../../../contract';
import { useAssistant } from '../useAssistant';

const TAGS = DASHBOARD_TAGS.ACTIONS.GEN_AI;

/** The introduction opens by itself until the member has closed it once. */
export function useGenAiWelcomeDrawer() {
  const { genAiService, logger, metrics, state } = useAssistant('genAiWelcomeDrawer');
  const { data } = useApi(genAiService.getGenAiWelcomeModalDetails, []);
  // Undefined until the member opens or closes the drawer; from then on the choice outweighs
  // isNew, so false keeps it shut even for a new member.
  const [choice, setChoice] = useState<boolean>();
  const [isRecorded, setIsRecorded] = useState(false);
  // A representative can record nothing, and would be introduced at every visit.
  const isNew = data?.hasExploredGenAI === false && !state.memberContext.emulation && !isRecorded;

  function close(tag: string) {
    metrics.trackAction(tag);
    setChoice(false);
    // Closing a drawer that was reopened through the link is tracked but not recorded again. The
    // flag is set before the request settles, so a failed request is logged and not repeated on
    // the next close.
    if (!isNew) return;
    setIsRecorded(true);
    genAiService
      .updateGenAiWelcomeModalDetails()
      .catch((error: unknown) => logger.warn('Failed to record that the assistant was explored', { error }));
  }

  return {
    isVisible: choice ?? isNew,
    onExploreNowPress: () => close(TAGS.EXPLORE_BUTTON),
    onRequestClose: () => close(TAGS.CLOSE_BUTTON),
    open: () => setChoice(true),
  };
}

export function useGenAiGreeting() {
  const { content, features, metrics, state } = useAssistant('genAiGreeting');
  const { open, ...welcomeDrawer } = useGenAiWelcomeDrawer();
  const name = titleCaseFormat(state.memberContext.profile?.firstName ?? '');

  function getHeaderText() {
    // When both flags are on, the onboarding header wins over the renewal one.
    if (features.isEnabled(DashboardFeatures.GENERATIVE_AI_ONBOARDING)) return content.onboardingHeaderText;
    if (features.isEnabled(DashboardFeatures.GENERATIVE_AI_RENEWALS_ONBOARDING)) return content.renewalHeaderText;
    return content.headerText;
  }

  function onHowDoesThisWorkPress() {
    metrics.trackAction(TAGS.HOW_IT_WORKS_LINK);
    open();
  }

  const greetingText = name ? formatLabel(content.greeting, { name }) : content.greetingWithoutName;
  return { getHeaderText, greetingText, onHowDoesThisWorkPress, welcomeDrawer };
}
