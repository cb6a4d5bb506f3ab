/*
 * Adds the editors' texts and images to three kinds of answers: milestones, milestone activities
 * and programs. Entries are matched by their codes, and the fields of the answer are kept beside
 * the added ones. A missing match never removes an item: a milestone gets blank texts, an activity
 * an empty title, and a program still gets its reward data. A missing list leads to a warning and
 * an empty result.
 */
import { readAmount } from '@core/format';

import type { MilestoneActivitiesAnswer, MilestonesAnswer, RewardProgramsAnswer } from '../../clients/RewardsApi';
import { AbstractResource } from '../../core/AbstractResource';
import { getEngagement } from '../../core/Engagement';
import type { RewardsCmsContent } from '../../documents/types/rewards';
import { fillPlaces, shownDate } from '../fillPlaces';
import {
  COMPLETED,
  type RewardActivity,
  type RewardData,
  type RewardMilestone,
  type RewardMilestones,
  type RewardProgram,
} from '../types';

type WireMilestone = NonNullable<MilestonesAnswer['milestones']>[number];
type WireProgram = NonNullable<RewardProgramsAnswer['programs']>[number];
type CreditEntry = RewardsCmsContent['collectRewardsPoints']['creditType'][number];

/**
 * One constant serves all milestones without content. It is spread into each result, so no
 * milestone holds a reference to it.
 */
const withoutContent = {
  activityDisclaimer: '',
  body: '',
  completionMessage: '',
  earnedPointsLabel: '',
  imageUrl: '',
  lockedDisclaimer: '',
  pointsPercentage: 0,
  screenTitle: '',
  title: '',
};

/** Points come as numbers or as texts. */
const wholeNumber = (points: number | string) => Number.parseInt(String(points), 10) || 0;

const percentageOf = ({ pointsEarned, totalPoints }: WireMilestone) => {
  // "50" of "200" points gives 25. A total that is zero or not a number gives 0 instead of a
  // division by zero. The result has no upper limit: 250 of 200 gives 125.
  const total = wholeNumber(totalPoints);
  return total ? (wholeNumber(pointsEarned) / total) * 100 : 0;
};

/** Joins the member's points with what the editors say about them. */
export class RewardsTransformer extends AbstractResource {
  transformRewardMilestones(response: MilestonesAnswer, content: RewardsCmsContent): RewardMilestones {
    const milestones = response.milestones ?? this.warn('dCSMilestones undefined in RewardsTransformer') ?? [];
    return {
      ...response,
      milestones: milestones.map((milestone) => ({
        ...milestone,
        ...this.getMilestonesContent(milestone, response.creditType, content),
      })),
    };
  }

  transformRewardMilestonesActivities(
    { activities }: MilestoneActivitiesAnswer,
    { collectRewardsPoints }: RewardsCmsContent,
  ): RewardActivity[] {
    return (activities ?? this.warn('dCSActivity undefined in RewardsTransformer') ?? []).map((activity) => ({
      ...activity,
      title: collectRewardsPoints.activities.find(({ code }) => code === activity.activityCd)?.title ?? '',
    }));
  }

  transformRewardPrograms({ programs }: RewardProgramsAnswer, content: RewardsCmsContent): RewardProgram[] {
    return (programs ?? this.warn('dCSPrograms undefined in RewardsTransformer') ?? []).map((program) => {
      // A program without an entry is kept; its frequency text then starts from an empty template.
      const programContent = content.howToEarnRewardsPoints.programs.find(({ code }) => code === program.programCd);
      return {
        ...program,
        programContent,
        rewardData: this.getProgramRewardData(program, programContent?.pointsPeriod, content),
      };
    });
  }

  private getMilestonesContent(
    milestone: WireMilestone,
    creditType: string | undefined,
    { collectRewardsPoints: content }: RewardsCmsContent,
  ): Omit<RewardMilestone, keyof WireMilestone> {
    // A missing or empty credit type selects the entry with the code "default".
    const credit = content.creditType.find(({ code }) => code === (creditType || 'default'));
    const entry = content.milestones.find(({ code }) => code === milestone.milestoneCd);
    // Both entries are needed for the texts below, so if either is missing the milestone stays in
    // the list with blank texts and 0 percent.
    if (!credit || !entry) return withoutContent;

    // The pattern below cuts a leading sign and a trailing ".00": "$25.00" becomes "25", while
    // "$25.50" becomes "25.50" and keeps its cents.
    const { pointsEarned, totalPoints } = milestone;
    // The editors' title has the sign.
    const rewardAmount = String(milestone.rewardAmount ?? '').replace(/^\$|\.00$/g, '');
    const title = fillPlaces(content.milestoneTitle, {
      '{title}': entry.title,
      '{reward}': rewardAmount,
      '{creditType}': credit.title,
    });
    // A milestone's own completion message goes before the general one, which also fills in for an
    // empty text.
    return {
      activityDisclaimer: fillPlaces(entry.activitiesDisclaimer ?? '', { '{points}': totalPoints }),
      body: entry.body,
      completionMessage: entry.completionMessage || content.completionMessage,
      earnedPointsLabel: fillPlaces(content.points, { '{earned}': pointsEarned, '{total}': totalPoints }),
      imageUrl: this.getCardImage(credit, milestone),
      lockedDisclaimer: entry.lockedDisclaimer,
      pointsPercentage: percentageOf(milestone),
      screenTitle: entry.screenTitle,
      // No bare sign where there is no amount.
      title: readAmount(rewardAmount) ? title : title.replace('$', ''),
    };
  }

  private getCardImage({ images = {} }: CreditEntry, { milestoneCd, status }: WireMilestone): string {
    // The most specific image wins. For milestone "M1" with status "LOCKED" the keys tried are
    // "M1_LOCKED", "LOCKED" and "default_M1". An empty name counts as missing, so the next key is
    // tried.
    const name = images[`${milestoneCd}_${status}`] || images[status] || images[`default_${milestoneCd}`];
    return name ? getEngagement().config.getImage(name) : '';
  }

  private getProgramRewardData(
    { achievedDate, frequency, pointsEarned, programPoints, totalPoints }: WireProgram,
    pointsPeriod = '',
    { howToEarnRewardsPoints: content }: RewardsCmsContent,
  ): RewardData {
    // The achieved date alone decides whether the program is completed; points are not compared.
    // Program points of 0 stay "0", since only null and undefined become an empty text. The period
    // text has its places in double square brackets, unlike the other templates here.
    return {
      alreadyEarned: fillPlaces(content.pointsEarned, { '{points}': pointsEarned }),
      amount: String(programPoints ?? ''),
      frequency: fillPlaces(pointsPeriod, { '[[totalPoints]]': totalPoints, '[[frequency]]': frequency }),
      pointsText: content.points,
      status: achievedDate ? COMPLETED : 'INPROGRESS',
      statusText: achievedDate ? fillPlaces(content.completed, { '{date}': shownDate(achievedDate) }) : '',
    };
  }
}
