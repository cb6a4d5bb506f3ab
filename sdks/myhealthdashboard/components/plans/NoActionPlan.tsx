import { Button, EmptyState, ScrollView } from '@ui';

import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

/** Takes the place of a plan's screen when no plan is in progress: it may have ended on another phone. */
export function NoActionPlan() {
  const { content, navigation } = useMyHealthDashboardContext('actionPlan');
  return (
    <ScrollView>
      <EmptyState body={content.noPlanBody} title={content.noPlanTitle}>
        <Button onPress={() => navigation.replace(Screen.ACTION_PLANS_LANDING)} title={content.choosePlan} />
      </EmptyState>
    </ScrollView>
  );
}
