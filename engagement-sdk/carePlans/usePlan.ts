import { useCallback } from 'react';

import { getStringProp } from '@core/utils';

import { useContent, useNavFocusEffect, useNavigationParams } from '../core/hooks';
import { useViewModel } from '../core/useViewModel';

/** The plan that a screen is about, read anew each time the member comes to it. */
export function usePlan(props: Parameters<typeof useNavigationParams>[0]) {
  const carePlanType = getStringProp(useNavigationParams(props), 'carePlanType');
  const [viewModel, state] = useViewModel('carePlanDashboard');
  const { planText } = useContent().carePlan.carePlanDashboardContent;
  useNavFocusEffect(useCallback(() => void viewModel.load(), [viewModel]));
  const plan = viewModel.planOf(carePlanType);
  return { carePlanName: planText + (plan?.name ?? state.carePlanName), plan, state, viewModel };
}
