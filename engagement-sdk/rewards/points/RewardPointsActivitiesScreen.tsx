/*
 * Lists what has earned points toward the milestone named in the navigation parameters. Its code
 * goes to the view model's load, and the state then supplies the activities and the
 * selectedMilestone, whose disclaimer stands above the list if it has one. With no activities, the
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
import { POINTS } from '../types';
import { formatActivityDate } from '../viewModels/dollars';

/** What has earned the points of a milestone. */
export function RewardPointsActivitiesScreen(props: Parameters<typeof useNavigationParams>[0]) {
  // The fallback means that load is called with a string even when the parameter is absent.
  const milestoneCd = getStringProp(useNavigationParams(props), 'milestoneCd') ?? '';
  const [viewModel, { activities, error, loading, selectedMilestone }] = useViewModel('rewardPointsActivities');
  const { rewardPointsActivities: content } = useContent().rewards;
  const { rewardsActivities: styles } = useStyles().earnRewards;
  // Fixed to POINTS, where the dollars screen goes by a parameter, so 25 is written with the
  // points template and not as "$25".
  const amountOf = useAmountText(POINTS);
  // A new milestoneCd makes a new callback, so the milestone now asked for is the one loaded. The
  // view model itself keeps a late answer for an earlier one from replacing it.
  const load = useCallback(() => void viewModel.load(milestoneCd), [milestoneCd, viewModel]);

  return (
    <RewardsPage
      error={error}
      errors={content.errors}
      loading={loading}
      loadingText={content.ajaxRewardPointsActivities}
      onLoad={load}
    >
      {selectedMilestone?.activityDisclaimer ? (
        <FootNote styleOverrides={{ footNote: styles.disclaimer }}>{selectedMilestone.activityDisclaimer}</FootNote>
      ) : null}
      {activities.length === 0 && <BodyCopy>{content.errors.apiErrors.err404}</BodyCopy>}
      <LongList
        items={activities}
        renderItem={({ achievedDate, pointsEarned, title }) => (
          <ActivityCard
            date={formatActivityDate(achievedDate)}
            title={title}
            value={pointsEarned ? amountOf(pointsEarned) : undefined}
          />
        )}
      />
    </RewardsPage>
  );
}
