/*
 * Draws a card with a button that takes the member to the commercial login. The hook builds the
 * press handler and passes on the texts and styles, and the component arranges them.
 */
import { switchToCommercialLogin } from '@core/navigation';
import { Button } from '@ui';

import { LEGACY_DASHBOARD_TAGS } from '../../../contract';
import { useDashboardContext } from '../../../DashboardContext';
import { DashboardCard, DashboardCardHeader } from '../../DashboardCard';

function useSwitcherMessageWidget() {
  const { content, metrics, styles } = useDashboardContext('switcherMessage');

  function onAccessNewPlanPress() {
    // Tracked before the switch begins, so the press is recorded whatever the switch then does to
    // this screen.
    metrics.trackAction(LEGACY_DASHBOARD_TAGS.ACTIONS.ACCOUNT_SWITCH_PROMPT_ACCESS_NEW_PLAN_BUTTON);
    switchToCommercialLogin();
  }

  return { content, onAccessNewPlanPress, styles };
}

/** For a member whose Medicaid plan has ended and who has a commercial one. */
export function SwitcherMessageWidget() {
  const { content, onAccessNewPlanPress, styles } = useSwitcherMessageWidget();
  return (
    <DashboardCard>
      <DashboardCardHeader hideDivider subtitle={content.description} title={content.title} />
      <Button
        onPress={onAccessNewPlanPress}
        small
        styles={{ container: styles.button }}
        testID="dashboard.switcherMessage.accessNewPlanButton"
        title={content.accessNewPlanButton}
      />
    </DashboardCard>
  );
}
