/*
 * Assembles what the virtual care hub shows: the telehealth card, the behavioral-health card, the
 * disclaimer and the header's link handler. Plan access decides which cards are in the list, with
 * telehealth first. The behavioral-health button takes its handler and loading state from
 * useBehavioralHealth.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { AppUrl } from '@core/models';

import { useCareContext } from '../../CareContext';
import { Screen } from '../../contract';
import { useCareAccess } from '../../hooks/useCareAccess';
import { CareIllustration } from '../../illustrations';
import { CARE_TAGS } from '../../tags';
import { useBehavioralHealth } from './useBehavioralHealth';
import type { VirtualCareCardContent } from './VirtualCareCard';

const { ACTIONS, STATES } = CARE_TAGS;

export function useVirtualCareHub() {
  const { content, metrics, navigation, navigationHandler, visitOpensOutside } = useCareContext();
  const { cards: texts, connectNow } = content.virtualCareHub;
  const access = useCareAccess();
  // This alone does not bring up the telehealth card, which also needs pelloraOnline. A plan with
  // TELEHEALTH but without HAS_PVO makes this true and still gets no such card.
  const hasVisits = access.virtualVisit || access.teleHealthUrgentCarePCP || access.telehealthUrgentCare;
  // Called even when the plan lacks this card, because hooks must run in the same order on every
  // render.
  const { disclaimer, isConnecting, leavesApp, onConnectPress } = useBehavioralHealth();
  useAnalyticsOnFocus({ tag: STATES.VIRTUAL_CARE });

  function onVisitPress() {
    metrics.trackAction(ACTIONS.VIRTUAL_CARE_VIDEO_VISIT_LINK);
    if (visitOpensOutside) navigationHandler.linkTo({ action: AppUrl.VIRTUAL_VISIT });
    else navigation.navigate(Screen.VIRTUAL_VISIT);
  }

  // The text depends on primary care: HAS_PVO together with PVO_YWP picks the longer-named entry,
  // HAS_PVO alone the other.
  const telehealth: VirtualCareCardContent = {
    ...(access.teleHealthUrgentCarePCP ? texts.PVO_WITH_URGENT_CARE_PRIMARY_CARE : texts.PVO_WITH_URGENT_CARE),
    button: {
      externalLink: visitOpensOutside,
      label: connectNow,
      onButtonPress: onVisitPress,
      testId: 'care.virtualCareHub.virtualVisit',
    },
    illustration: CareIllustration.PELLORA_ONLINE,
  };
  const behavioralHealth: VirtualCareCardContent = {
    ...texts.HEADWAY,
    button: {
      externalLink: leavesApp,
      label: connectNow,
      loading: isConnecting,
      onButtonPress: onConnectPress,
      testId: 'care.virtualCareHub.headway',
    },
    illustration: CareIllustration.HEADWAY_VIRTUAL_CARE,
  };

  return {
    cards: [
      ...(access.pelloraOnline && hasVisits ? [telehealth] : []),
      ...(access.headwayVirtualCare ? [behavioralHealth] : []),
    ],
    disclaimer,
    onHeaderLinkPress(link: string) {
      // Only the end of the link is compared, so whatever precedes the screen name is ignored. Any
      // other link leads to the find-care page.
      const isSymptomChecker = link.endsWith(Screen.SYMPTOM_CHECKER_WEBVIEW);
      metrics.trackAction(isSymptomChecker ? ACTIONS.FIND_CARE_SYMPTOM_CHECKER : ACTIONS.FIND_CARE_FIND_PROVIDER);
      navigation.navigate(isSymptomChecker ? Screen.SYMPTOM_CHECKER_WEBVIEW : Screen.FIND_CARE_WEBVIEW);
    },
  };
}
