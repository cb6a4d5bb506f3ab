import { useState } from 'react';

import { AppUrl } from '@core/models';

import { DASHBOARD_TAGS, DashboardFeatures, type Program } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';
import { useProgramsWidget } from '../../Widgets/useProgramsWidget';

const TAGS = DASHBOARD_TAGS.ACTIONS.GEN_AI;

export type CloseReason = 'close_button' | 'close_icon';

export function useGenAiBottomWidget() {
  const { engagementService, features, metrics, navigationHandler } = useDashboardContextOnly();
  const { onMoreLinkPress, onProgramCardPress } = useProgramsWidget();
  const [isDrawerVisible, setIsDrawerVisible] = useState(false);

  return {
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
