/*
 * Shows the incentives of a dollar or points program: what is collected, the ways to earn in a
 * chosen order, and links onward. The outer screen starts the load and passes on the waiting and
 * error states. The inner component is mounted only once incentives exist, so it can read them
 * without checks. It also holds the sort order, so a change of order sorts the programs again on
 * render and asks for no new data.
 */
import { BodyLink, FootNote, H2, IconNames, NavigationLink } from '@components';
import { useCallback, useState } from 'react';

import { EngagementRoutes } from '../../contract';
import { useContent, useNavigate } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { BenefitsHub } from '../components/BenefitsHub';
import { CollectedRewards } from '../components/CollectedRewards';
import { GatekeeperCard } from '../components/GatekeeperCard';
import { useHealthyRewardLinkText, useManageRewards } from '../components/manageRewards';
import { PageSummary } from '../components/PageSummary';
import { RewardsPage } from '../components/RewardsPage';
import { SortBar, sortByValue } from '../components/SortBar';
import { WaysToEarn } from '../components/WaysToEarn';
import { fillPlaces, shownDate } from '../fillPlaces';
import { type BhrIncentives, POINTS } from '../types';

function EarnRewardsDollars({ incentives }: { incentives: BhrIncentives }) {
  const { aboutIncentives, earnRewardsDollars: content, gatekeeperCard } = useContent().rewards;
  const navigate = useNavigate();
  const manageRewards = useManageRewards();
  const manageRewardsLink = useHealthyRewardLinkText();
  const [order, setOrder] = useState<'ascending' | 'descending'>('descending');
  const { manageMyRewards, programs, renewalDate, rewardType } = incentives;
  // The activities screen reads rewardType from these parameters to write its amounts as dollars
  // or as points.
  const viewActivity = () => navigate(EngagementRoutes.REWARDS_DOLLARS_ACTIVITIES, { params: { rewardType } });
  const sortLabels = { ascending: aboutIncentives.sortLowHigh, descending: aboutIncentives.sortHighLow };
  // Takes both the flag from the incentives and the callback, which is undefined for a member with
  // no place to spend rewards. With both, the hub holds the two actions. With the callback and a
  // link text but no flag, the activities link and the external link stand apart. Without the
  // callback only the activities link is left.
  const hasHub = manageMyRewards && manageRewards;

  // A program without a dollarAmount sorts as 0, so in descending order it comes after those worth
  // 25 or 5.
  return (
    <>
      <PageSummary description={content.description} title={content.title} />
      <CollectedRewards incentives={incentives} />
      <GatekeeperCard requirement={gatekeeperCard.milestoneDescription} />
      <H2>{content.waysToEarn}</H2>
      <SortBar labels={rewardType === POINTS ? content.sortOptions : sortLabels} onChange={setOrder} order={order} />
      <WaysToEarn
        programs={sortByValue(programs, order, ({ dollarAmount = 0 }) => dollarAmount)}
        rewardType={rewardType}
      />
      <NavigationLink onPress={() => navigate(EngagementRoutes.CASH_INCENTIVES)} title={content.cashIncentives} />
      {hasHub ? <BenefitsHub onPressManageRewards={manageRewards} onPressViewActivity={viewActivity} /> : null}
      {hasHub ? null : <NavigationLink onPress={viewActivity} title={content.viewActivity} />}
      {!hasHub && manageRewards && manageRewardsLink ? (
        <BodyLink iconName={IconNames.EXTERNAL_LINK} onPress={manageRewards}>
          {manageRewardsLink}
        </BodyLink>
      ) : null}
      {renewalDate ? (
        <FootNote>{fillPlaces(content.creditResetMessage, { '{resetDate}': shownDate(renewalDate) })}</FootNote>
      ) : null}
    </>
  );
}

export function EarnRewardsDollarsScreen() {
  const [viewModel, { error, incentives, loading }] = useViewModel('bhrIncentives');
  const { earnRewardsDollars: content } = useContent().rewards;
  const load = useCallback(() => void viewModel.load(), [viewModel]);

  // Loading is passed on only until the first incentives arrive; a reload with incentives at hand
  // does not count as loading.
  return (
    <RewardsPage
      error={error}
      errors={content.errors}
      loading={loading && !incentives}
      loadingText={content.ajaxRewardDollars}
      onLoad={load}
    >
      {incentives && <EarnRewardsDollars incentives={incentives} />}
    </RewardsPage>
  );
}
