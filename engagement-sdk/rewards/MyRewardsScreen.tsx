/*
 * Shows the member's reward totals, key activity and ways to earn, and reports the visit to
 * analytics. The screen reads the incentives from its view model and hands the state to
 * `RewardsPage`, which starts the load and chooses between failure, wait and content. `MyRewards`
 * draws the content from the loaded incentives, except for the gatekeeper card, which loads its
 * own data. Route parameters can add a success message above it all.
 */
import { BodyCopy, NavigationLink, PageAlert } from '@components';
import { useCallback, useEffect } from 'react';

import { getStringProp } from '@core/utils';

import { EngagementRoutes } from '../contract';
import { useContent, useEngagementSdk, useNavigate, useNavigationParams } from '../core/hooks';
import { useViewModel } from '../core/useViewModel';
import { CollectedRewards } from './components/CollectedRewards';
import { GatekeeperCard } from './components/GatekeeperCard';
import { PageSummary } from './components/PageSummary';
import { RewardsPage } from './components/RewardsPage';
import { WaysToEarn } from './components/WaysToEarn';
import type { BhrIncentives } from './types';

const Analytics = {
  MY_REWARDS: 'tavrin | my health dashboard | my rewards | landing page',
  SELF_REPORTED: 'tavrin | my health dashboard | my rewards |  self reported',
};

function MyRewards({ incentives }: { incentives: BhrIncentives }) {
  const { gatekeeperCard, myRewards: content } = useContent().rewards;
  // The reward type goes along to the activities screen as a route parameter.
  const navigate = useNavigate();
  const { programs, rewardType } = incentives;
  // An empty list of programs adds a text but takes nothing away: the totals, the key activity and
  // the link stay.
  return (
    <>
      <PageSummary description={content.description} title={content.title} />
      <CollectedRewards incentives={incentives} />
      <GatekeeperCard requirement={gatekeeperCard.myRewardsMileStoneDescription} />
      {programs.length === 0 && <BodyCopy>{content.emptyText}</BodyCopy>}
      <WaysToEarn programs={programs} rewardType={rewardType} />
      <NavigationLink
        onPress={() => navigate(EngagementRoutes.REWARDS_DOLLARS_ACTIVITIES, { params: { rewardType } })}
        title={content.viewActivity}
      />
    </>
  );
}

/** What the member can earn and has earned. A report that was accepted ends here too, with a message. */
export function MyRewardsScreen(props: Parameters<typeof useNavigationParams>[0]) {
  // `id` is taken out before `getStringProp` reads the rest, since its type decides whether there
  // is a message at all.
  const { id, ...params } = useNavigationParams(props);
  // Only the app itself passes a number on, and a link may not put words into this notice.
  const message = typeof id === 'number' ? getStringProp(params, 'selfReportedMessage') : undefined;
  const [viewModel, { error, incentives, loading }] = useViewModel('bhrIncentives');
  const { earnRewardsDollars: content } = useContent().rewards;
  const { track } = useEngagementSdk();
  // Kept stable by `useCallback`, as `RewardsPage` passes it to a focus effect and also uses it to
  // try again.
  const load = useCallback(() => void viewModel.load(), [viewModel]);

  useEffect(() => track(EngagementRoutes.MY_REWARDS, Analytics.MY_REWARDS, undefined, 'trackState'), [track]);
  useEffect(() => {
    // Runs again when the id or the message changes, so a second report with a new id is tracked
    // too, even if its wording is the same.
    if (message && id) track(EngagementRoutes.MY_REWARDS, Analytics.SELF_REPORTED, undefined, 'trackState');
  }, [id, message, track]);

  // The wait is shown only while there are no incentives yet, so a repeated load leaves the
  // earlier figures on the page. An error does replace them, but not the notice.
  return (
    <RewardsPage
      error={error}
      errors={content.errors}
      loading={loading && !incentives}
      loadingText={content.ajaxRewardDollars}
      notice={
        message ? (
          <PageAlert
            body={message}
            headline={getStringProp(params, 'label') ?? ''}
            id={String(id)}
            showing
            type="success"
          />
        ) : null
      }
      onLoad={load}
    >
      {incentives && <MyRewards incentives={incentives} />}
    </RewardsPage>
  );
}
