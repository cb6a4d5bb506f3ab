/*
 * Lists one card for each care plan. Each time the dashboard gains focus it starts two loads side
 * by side, one for the plans and one for the member's eligibility, and the cards wait for the
 * results.
 */
import { ComponentLoadingIndicator } from '@components';
import { useCallback } from 'react';
import { View } from 'react-native';

import { useContent, useNavFocusEffect, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { CarePlanCard } from './CarePlanCard';

/** The dashboard's way to the plans after a hospital stay. */
export function CarePlanDashboard() {
  const [viewModel, { apiLoading, carePlanName, data, isEligible, wcsContent }] = useViewModel('carePlanDashboard');
  const { loadingText, planText } = useContent().carePlan.carePlanDashboardContent;
  const styles = useStyles().carePlan;
  // Memoized so that the focus effect does not start the loads again after each state change they
  // cause.
  const load = useCallback(() => {
    void viewModel.load();
    void viewModel.clinicalEligibility();
  }, [viewModel]);
  useNavFocusEffect(load);

  if (apiLoading) return <ComponentLoadingIndicator isVisible loadingText={loadingText} />;
  // Plans, texts and eligibility are needed together; if one is missing, or the list is empty,
  // nothing is drawn.
  if (!data?.length || !wcsContent || !isEligible) return null;
  return (
    <View style={styles.cards}>
      {data.map((plan) => (
        <CarePlanCard carePlanName={planText + carePlanName} key={plan.programCode} plan={plan} />
      ))}
    </View>
  );
}
