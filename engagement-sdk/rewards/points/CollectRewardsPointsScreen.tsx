/*
 * Draws the points milestones as cards, with a renewal notice above them and a link to the ways of
 * earning below. The outer screen starts the load and mounts Milestones only when rewards exist.
 * Each card gets two flags worked out from the milestone's status, and a callback that carries its
 * milestoneCd to the activities screen. The action for spending rewards comes from one hook and is
 * the same for all the cards.
 */
import { BodyCopy, Icon, IconNames, NavigationLink } from '@components';
import { useCallback } from 'react';
import { View } from 'react-native';

import { EngagementRoutes } from '../../contract';
import { useContent, useNavigate, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { useManageRewards } from '../components/manageRewards';
import { parseHtmlFromMarkdown } from '../components/parseHtmlFromMarkdown';
import { RewardsPage } from '../components/RewardsPage';
import { fillPlaces, shownDate } from '../fillPlaces';
import { COMPLETED, type RewardMilestones } from '../types';
import { MilestoneCard } from './MilestoneCard';

const LOCKED = 'LOCKED';

function Milestones({ rewards: { milestones, renewalDate } }: { rewards: RewardMilestones }) {
  const { collectRewardsPoints: content } = useContent().rewards;
  const { collectRewardsPoints: styles } = useStyles().earnRewards;
  const navigate = useNavigate();
  const manageRewards = useManageRewards();
  // An absent or unreadable date becomes an empty string, which keeps the renewal notice away even
  // when all milestones are completed.
  const renewal = shownDate(renewalDate);
  // On an empty list every gives true, so without the length check a member with no milestones
  // would be told that all are completed.
  const areAllCompleted = milestones.length > 0 && milestones.every(({ status }) => status === COMPLETED);

  // A status that is neither COMPLETED nor LOCKED, such as OPEN, sets neither flag. An empty
  // imageUrl becomes undefined, so the card draws no image. The locked text is handed over as a
  // function, so its HTML is rendered only when the card calls it.
  return (
    <>
      {areAllCompleted && renewal ? (
        <View style={styles.allMilestoneCompleted}>
          <Icon name={IconNames.CHECKED} size={20} />
          <BodyCopy>{fillPlaces(content.allCompletionMessage, { '{renewalDate}': renewal })}</BodyCopy>
        </View>
      ) : null}
      {milestones.map((milestone) => (
        <MilestoneCard
          buttonText={content.viewActivity}
          completed={milestone.status === COMPLETED}
          completionMessage={milestone.completionMessage}
          description={milestone.body}
          disabled={milestone.status === LOCKED}
          footNote={milestone.earnedPointsLabel}
          image={milestone.imageUrl ? { uri: milestone.imageUrl } : undefined}
          key={milestone.milestoneCd}
          lockedDisclaimer={() => parseHtmlFromMarkdown(`${content.locked} ${milestone.lockedDisclaimer}`)}
          manageRewardsText={content.manageRewardsLink}
          onManageRewardsPress={manageRewards}
          onViewActivityPress={() =>
            navigate(EngagementRoutes.REWARDS_POINTS_ACTIVITIES, { params: { milestoneCd: milestone.milestoneCd } })
          }
          percentage={milestone.pointsPercentage}
          title={milestone.title}
        />
      ))}
      <View style={styles.howToEarnContainer}>
        <NavigationLink
          description={content.howToEarnPointsDescription}
          onPress={() => navigate(EngagementRoutes.REWARDS_POINTS_HOW_TO_EARN)}
          title={content.howToEarnPoints}
        />
      </View>
    </>
  );
}

/** The milestones that the member's points lead to. */
export function CollectRewardsPointsScreen() {
  const [viewModel, { error, loading, rewards }] = useViewModel('collectRewardsPoints');
  const { collectRewardsPoints: content } = useContent().rewards;
  const load = useCallback(() => void viewModel.load(), [viewModel]);

  // Loading is passed on only while there are no rewards, so a reload with milestones at hand does
  // not count as loading.
  return (
    <RewardsPage
      error={error}
      errors={content.errors}
      loading={loading && !rewards}
      loadingText={content.ajaxRewardPoints}
      onLoad={load}
    >
      {rewards && <Milestones rewards={rewards} />}
    </RewardsPage>
  );
}
