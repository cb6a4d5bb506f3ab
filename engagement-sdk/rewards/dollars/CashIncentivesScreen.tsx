/*
 * Loads the cash incentives through the view model and shows one card for each task. RewardsPage
 * gets the load callback together with the error and loading state, and the cards come from the
 * tasks in that same state. With no tasks, the editors' empty text takes their place.
 */
import { BodyCopy } from '@components';
import { useCallback } from 'react';

import { useContent } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { ActivityCard } from '../components/ActivityCard';
import { RewardsPage } from '../components/RewardsPage';
import { useAmountText } from '../components/useAmountText';

/** The tasks for which the member has been paid. */
export function CashIncentivesScreen() {
  const [viewModel, { error, loading, rewardType, tasks }] = useViewModel('cashIncentives');
  const { cashIncentives, earnRewardsDollars: content } = useContent().rewards;
  const amountOf = useAmountText(rewardType);
  const load = useCallback(() => void viewModel.loadCashIncentives(), [viewModel]);

  // Loading is passed on only while there are no tasks, so a reload with tasks at hand does not
  // count as loading. A dollarAmount of zero gives a card without a value, not "$0".
  return (
    <RewardsPage
      error={error}
      errors={content.errors}
      loading={loading && tasks.length === 0}
      loadingText={content.ajaxRewardDollars}
      onLoad={load}
    >
      {tasks.length === 0 && <BodyCopy>{cashIncentives.empty}</BodyCopy>}
      {tasks.map(({ dollarAmount, id, title }) => (
        <ActivityCard key={id} title={title} value={dollarAmount ? amountOf(dollarAmount) : undefined} />
      ))}
    </RewardsPage>
  );
}
