/*
 * Turns the plan progress answer, or the error that came in its place, into the cards to show and
 * the state of the out-of-network alert.
 */
import { useState } from 'react';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { PlanProgressData } from '../../contract';
import { emptyPlanProgress } from '../../services/emptyResults';
import { getTrackers } from './trackers';

export function usePlanProgress(planProgressData: PlanProgressData | Error) {
  const { content, state, styles } = useBenefitsContextOnly();
  const [isNetworkAlertDismissed, setNetworkAlertDismissed] = useState(false);

  const hasFailed = planProgressData instanceof Error;
  // A failure continues with the empty result, so the rest needs no branch of its own; hasFailed
  // tells the caller the difference.
  const { members = [], planProgress } = hasFailed ? emptyPlanProgress : planProgressData;
  // A benefit can lose all its trackers to the member filter in getTrackers, and would otherwise
  // leave an empty card.
  const cards = getTrackers(planProgress.benefits, members, state.selectedUser).filter(
    ({ trackers }) => trackers.length > 0,
  );
  const hasOutOfNetwork = cards.some(({ trackers }) => trackers.some(({ isOutOfNetwork }) => isOutOfNetwork));

  return {
    cards,
    content,
    hasFailed,
    // Kept in local state, so the alert can return when the component is mounted again.
    onNetworkAlertDismiss: () => setNetworkAlertDismissed(true),
    showNetworkAlert: hasOutOfNetwork && !isNetworkAlertDismissed,
    styles,
  };
}
