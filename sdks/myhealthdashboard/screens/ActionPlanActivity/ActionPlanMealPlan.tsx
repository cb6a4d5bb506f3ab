/*
 * Does for a meal plan what the challenge screen does for a challenge: reads it by the id in the
 * route's params and wraps its meals in the shared activity frame.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { useAsyncResource } from '@core/sdk';

import type { MyHealthDashboardParamList, Screen } from '../../contract';
import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import { ActionPlanActivityCommon } from './ActionPlanActivityCommon';
import { ActionPlanMealPlanContent } from './ActionPlanMealPlanContent';

export function ActionPlanMealPlan() {
  // The title in the params is not read here, as the heading comes from the loaded plan.
  const { mealPlanId, stepId } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.ACTION_PLAN_MEAL_PLAN>>().params;
  const { actionPlansService } = useMyHealthDashboardContextOnly();
  const [readMealPlan] = useAsyncResource(actionPlansService.getMealPlan, { mealPlanId });
  const mealPlan = readMealPlan();

  return (
    <ActionPlanActivityCommon
      image={mealPlan.image}
      referenceId={mealPlanId}
      stepId={stepId}
      subtitle={mealPlan.subtitle}
      title={mealPlan.title}
    >
      <ActionPlanMealPlanContent mealPlan={mealPlan} />
    </ActionPlanActivityCommon>
  );
}
