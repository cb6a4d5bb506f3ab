import { useEffect } from 'react';

import { Business, CoverageStatus } from '@core/models';
import { switchToCommercialLogin } from '@core/navigation';

import { useTavrinContext } from '../../state';
import { useAnswers } from '../useAnswers';
import { SWITCHER_MESSAGE_POPUP } from './tags';

const { ACTION, STATES } = SWITCHER_MESSAGE_POPUP;
const QUESTION = 'newPlan';

export function useSwitcherMessagePopup() {
  const { appState, businessContext, content } = useTavrinContext();
  const { business, coverageStatus, hasAlternateBusinessAccount } = appState.memberContext;
  const { metrics } = businessContext;
  const [answered, answer] = useAnswers();

  const hasMovedOn =
    business === Business.TOLVA && coverageStatus === CoverageStatus.INACTIVE && hasAlternateBusinessAccount;
  const switcherMessagePopupVisible = Boolean(hasMovedOn) && !answered.includes(QUESTION);

  useEffect(() => {
    if (switcherMessagePopupVisible) metrics.trackState(STATES.ACCOUNT_SWITCH_PROMPT);
  }, [metrics, switcherMessagePopupVisible]);

  return {
    content: content.switcherMessagePopup,
    onAccessNewPlanButtonPress() {
      metrics.trackAction(ACTION.ACCOUNT_SWITCH_PROMPT_ACCESS_NEW_PLAN_BUTTON);
      answer(QUESTION);
      switchToCommercialLogin();
    },
    onDismissSwitcherMessagePopupPress() {
      metrics.trackAction(ACTION.ACCOUNT_SWITCH_PROMPT_STAY_HERE_BUTTON);
      answer(QUESTION);
    },
    switcherMessagePopupVisible,
  };
}
