/*
 * Lists the plans as cards, with the active one on top under no heading and the others below a
 * heading of their own. Pressing the active card opens the plan itself, while any other card opens
 * the start screen for that plan.
 */
import { Engagement } from '@core/models';
import { ScrollView, Text } from '@ui';

import { ActionPlanCard } from '../../components/plans/ActionPlanCard';
import { Screen } from '../../contract';
import { useActiveActionPlan } from '../../hooks/useActiveActionPlan';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

const { Active } = Engagement.ActionPlanStatus;

/** All plans, the one in progress first. */
export function ActionPlansLanding() {
  const { content, navigation, styles } = useMyHealthDashboardContext('actionPlansLanding');
  const { actionPlans } = useActiveActionPlan();
  // Undefined when no plan is active; the heading for the others then disappears too.
  const active = actionPlans.find(({ status }) => status === Active);

  // The filter compares objects, so it removes exactly the plan shown on top. With no active plan
  // it removes nothing, and the whole list appears in its given order.
  return (
    <ScrollView style={styles.container}>
      <Text h1 role="heading" style={styles.header}>
        {content.header}
      </Text>
      <Text style={styles.description}>{content.description}</Text>
      {active && (
        <>
          <ActionPlanCard actionPlan={active} onPress={() => navigation.navigate(Screen.ACTION_PLAN)} />
          <Text h2 role="heading" style={styles.otherHeader}>
            {content.other}
          </Text>
        </>
      )}
      {actionPlans
        .filter((plan) => plan !== active)
        .map((plan) => (
          <ActionPlanCard
            actionPlan={plan}
            key={plan.id}
            onPress={() => navigation.push(Screen.ACTION_PLAN_START, { actionPlanId: plan.id })}
          />
        ))}
    </ScrollView>
  );
}
