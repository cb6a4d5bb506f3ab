/*
 * Collects what the details screen needs for the service named by the route's code: its summary,
 * texts, icon and styles. It also reports the screen's analytics tag and moves accessibility focus
 * to the title once this service is marked as done.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { useAccessibility } from '@ui';

import type { PreventiveCareGuideParamList, Screen } from '../../contract';
import { usePreventiveCares } from '../../hooks/usePreventiveCares';
import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import { SERVICES } from '../../utils/preventiveServices';

export function usePreventiveCareGuide() {
  const { content, getIcon, state, styles } = usePreventiveCareGuideContext();
  const { code } = useRoute<RouteProp<PreventiveCareGuideParamList, Screen.DETAILS>>().params;
  useAnalyticsOnFocus({ tag: SERVICES[code].stateTag });

  // The button that marks a service as done goes away with that.
  const isMarked = state.markedAsDone && state.serviceCode === code;
  const titleRef = useRef<HostInstance>(null);
  const { setAccessibilityFocus } = useAccessibility();
  // The returned cancel is the effect's cleanup, so it runs on unmount or when the mark changes.
  useEffect(() => (isMarked ? setAccessibilityFocus(titleRef).cancel : undefined), [isMarked, setAccessibilityFocus]);

  // careSummary is undefined while the list holds no entry for the code.
  return {
    careSummary: usePreventiveCares().find((summary) => summary.code === code),
    content: content.services[code],
    icon: getIcon(SERVICES[code].icon),
    styles: styles.preventiveCareGuide,
    titleRef,
  };
}
