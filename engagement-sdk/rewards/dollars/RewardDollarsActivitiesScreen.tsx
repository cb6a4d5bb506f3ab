/*
 * Lists the paid activities with their dates and amounts. Two navigation parameters steer it:
 * filter goes to the view model's load, and rewardType decides between "$25" and "25 points" on
 * the cards. The activities come back through the view model's state. When there are none, the
 * editors' text for a 404 is shown.
 */
import { BodyCopy, FootNote } from '@components';
import { useCallback } from 'react';

import { getStringProp } from '@core/utils';
import { LongList } from '@ui';

import { useContent, useNavigationParams, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { ActivityCard } from '../components/ActivityCard';
import { RewardsPage } from '../components/RewardsPage';
import { useAmountText } from '../components/useAmountText';
import { formatActivityDate } from '../viewModels/dollars';

/** What the member has been paid for, with its dates. */
export function RewardDollarsActivitiesScreen(props: Parameters<typeof useNavigationParams>[0]) {
  const params = useNavigationParams(props);
  const filter = getStringProp(params, 'filter');
  const amountOf = useAmountText(getStringProp(params, 'rewardType'));
  const [viewModel, { activities, error, loading }] = useViewModel('rewardDollarsActivities');
  const { rewardsDollarsActivities: content } = useContent().rewards;
  const { rewardsActivities: styles } = useStyles().earnRewards;
  // The filter is a dependency, so a new one makes a new callback; without it the callback would
  // go on loading with the old filter.
  const load = useCallback(() => void viewModel.load(filter), [filter, viewModel]);

  // An activity whose dollarAmount is zero or absent still gets its card, only without a value.
  return (
    <RewardsPage
      error={error}
      errors={content.errors}
      loading={loading}
      loadingText={content.ajaxRewardPointsActivities}
      onLoad={load}
    >
      <FootNote styleOverrides={{ footNote: styles.disclaimer }}>{content.disclaimer}</FootNote>
      {activities.length === 0 && <BodyCopy>{content.errors.apiErrors.err404}</BodyCopy>}
      <LongList
        items={activities}
        keyOf={({ id }) => id}
        renderItem={({ completionDate, dollarAmount, title }) => (
          <ActivityCard
            date={formatActivityDate(completionDate)}
            title={title}
            value={dollarAmount ? amountOf(dollarAmount) : undefined}
          />
        )}
      />
    </RewardsPage>
  );
}
