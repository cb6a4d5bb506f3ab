import { useCallback } from 'react';

import { useRefocusEffect } from '@core/hooks';
import { resourceCache, useAsyncResource } from '@core/sdk';

import { useMyHealthDashboardContextOnly } from '../MyHealthDashboardContext';
import type { ActionPlansService } from '../services/plans/ActionPlansService';

export type ActiveActionPlan = NonNullable<
  Awaited<ReturnType<ActionPlansService['getActiveActionPlan']>>['actionPlan']
>;

/** The plan in progress, if there is one, and the list of all. Both are read again whenever the member comes back. */
export function useActiveActionPlan() {
  const { getActiveActionPlan } = useMyHealthDashboardContextOnly().actionPlansService;
  const [readPlans] = useAsyncResource(getActiveActionPlan);
  const updateActionPlan = useCallback(() => resourceCache(getActiveActionPlan).clear(), [getActiveActionPlan]);
  useRefocusEffect(updateActionPlan);
  const { actionPlan, actionPlans } = readPlans();
  return { actionPlan, actionPlans, updateActionPlan };
}
