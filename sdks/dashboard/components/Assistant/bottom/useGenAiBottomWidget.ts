/*
 * Supplies data and handlers for the bottom row and its programs drawer. The two loading hooks are
 * separate from useGenAiBottomWidget, so only the components that need the data suspend.
 */
import { useState } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import { AppUrl } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { DASHBOARD_TAGS, DashboardFeatures, type Program } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';
import { usePrograms, useProgramsWidget } from '../../Widgets/useProgramsWidget';

const TAGS = DASHBOARD_TAGS.ACTIONS.GEN_AI;

export type CloseReason = 'close_button' | 'close_icon';

/** Suspends while the deductible loads. */
export function useGenAiPlanProgressButton() {
  const [readProgress] = useAsyncResource(useDashboardContextOnly().genAiService.getPlanProgressDetails);
  const percentage = readProgress().progressValue;
  // Only the bar is capped: 40 gives "40% " and 0.4, while 150 gives "150% " and 1.
  return { progressPercentage: `${percentage}% `, progressValue: Math.min(percentage / 100, 1) };
}

/** Suspends while the programs load. */
export function useGenAiDashboardPrograms() {
  const programs = usePrograms();
  // An empty list is not reported as a view of the programs.
  useAnalyticsOnFocus({ enabled: programs.length > 0, tag: DASHBOARD_TAGS.STATES.GEN_AI.MY_PROGRAMS });
  return { programs };
}

export function useGenAiBottomWidget() {
  const { engagementService, features, metrics, navigationHandler } = useDashboardContextOnly();
  const { onMoreLinkPress, onProgramCardPress } = useProgramsWidget();
  const [isDrawerVisible, setIsDrawerVisible] = useState(false);

  return {
    // Closes the drawer before following the program, and reports no close reason.
    handleProgramCardPress: (program: Program) => {
      setIsDrawerVisible(false);
      onProgramCardPress(program);
    },
    hasPrograms: engagementService !== undefined && features.isEnabled(DashboardFeatures.DASHBOARD_PROGRAMS),
    isDrawerVisible,
    onDeductibleMetPress: () => {
      metrics.trackAction(TAGS.DEDUCTIBLE_BUTTON);
      navigationHandler.linkTo({ action: AppUrl.BENEFITS_LANDING });
    },
    // Not a true toggle: without a reason it opens the drawer and tracks the button, with one it
    // closes it and tracks that reason.
    onProgramDrawerToggle: (reason?: CloseReason) => {
      metrics.trackAction(reason ? TAGS.closePrograms(reason) : TAGS.PROGRAMS_BUTTON);
      setIsDrawerVisible(!reason);
    },
    onViewAllProgramPress: () => {
      setIsDrawerVisible(false);
      onMoreLinkPress();
    },
  };
}
