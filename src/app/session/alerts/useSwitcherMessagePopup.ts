import { useEffect, useState } from 'react';

import { Business, CoverageStatus } from '@core/models';
import { switchToCommercialLogin } from '@core/navigation';

import { useTavrinContext } from '../../state';
import { SWITCHER_MESSAGE_POPUP } from './tags';

const { ACTION, STATES } = SWITCHER_MESSAGE_POPUP;

export function useSwitcherMessagePopup() {
  const { appState, businessContext, content } = useTavrinContext();
  const { business, coverageStatus, hasAlternateBusinessAccount } = appState.memberContext;
  const { metrics } = businessContext;
  const [isAnswered, setIsAnswered] = useState(false);

  const hasMovedOn =
    business === Business.TOLVA && coverageStatus === CoverageStatus.INACTIVE && hasAlternateBusinessAccount;
  const switcherMessagePopupVisible = Boolean(hasMovedOn) && !isAnswered;

  useEffect(() => {
    if (switcherMessagePopupVisible) metrics.trackState(STATES.ACCOUNT_SWITCH_PROMPT);
  }, [metrics, switcherMessagePopupVisible]);

  return {
    content: content.switcherMessagePopup,
    onAccessNewPlanButtonPress() {
      metrics.trackAction(ACTION.ACCOUNT_SWITCH_PROMPT_ACCESS_NEW_PLAN_BUTTON);
      setIsAnswered(true);
      switchToCommercialLogin();
    },
    onDismissSwitcherMessagePopupPress() {
      metrics.trackAction(ACTION.ACCOUNT_SWITCH_PROMPT_STAY_HERE_BUTTON);
      setIsAnswered(true);
    },
    switcherMessagePopupVisible,
  };
}
