/*
 * Reads what a member can earn and has earned: milestones and programs in points, incentives in
 * dollars or points, and badges. Three clients share the file, each built from its own table, and
 * every call is a GET that gives parsed JSON. Nothing converts or checks that JSON, so the
 * interfaces have to follow the names and types on the wire.
 */
import { createApi, get } from './createApi';
import { ENGAGE, MEMBER } from './paths';

export interface MilestonesAnswer {
  creditType?: string;
  milestones?: {
    /**
     * The lower-case "c" has to stay, as the name is read straight from the parsed answer.
     */
    isKeyActivitycompleted?: boolean;
    milestoneCd: string;
    /**
     * Convert before adding, because a text amount is joined instead: "50" + 25 gives "5025". The
     * same goes for the other amounts typed as number or string.
     */
    pointsEarned: number | string;
    rewardAmount?: number | string;
    status: string;
    totalPoints: number | string;
  }[];
  renewalDate?: string;
}

export interface MilestoneActivitiesAnswer {
  activities?: { achievedDate: string; activityCd: string; pointsEarned: number | string }[];
}

export interface RewardProgramsAnswer {
  programs?: {
    achievedDate?: string;
    counter?: number;
    frequency?: string;
    groupCode?: string;
    maxCounter?: number;
    /**
     * Typed as a plain number, unlike the field of the same name in the milestone answers.
     */
    pointsEarned: number;
    programCd: string;
    programPeriod?: string;
    programPoints: number;
    quarterEnd?: string;
    quarterStart?: string;
    totalPoints: number;
  }[];
}

const REWARDS = `${ENGAGE}/v1/member/{mbrUid}/rewards`;

export class RewardsApi extends createApi({
  rewardsControllerGetRewardsMilestones: get<(mbrUid: string) => MilestonesAnswer>(`${REWARDS}/milestones`),
  rewardsControllerGetRewardsMilestonesActivities: get<
    (mbrUid: string, milestoneCd: string) => MilestoneActivitiesAnswer
  >(`${REWARDS}/milestones/{milestoneCd}/activities`),
  rewardsControllerGetRewardsPrograms: get<(mbrUid: string, program?: string) => RewardProgramsAnswer>(
    `${REWARDS}/programs`,
    { query: ['program'] },
  ),
}) {}

/**
 * The fields shared by every level of an incentive. The levels nest as program, sub-program, task
 * and sub-task, and a level without children may lack its list altogether.
 */
interface IncentiveStep {
  actionText?: string;
  actionType?: string;
  actionUrl?: string;
  completionDate?: string;
  id: string;
  /** "COMPLETED" when done. */
  status?: string;
  title?: string;
}

interface PaidStep extends IncentiveStep {
  dollarAmount?: number;
  frequency?: string;
}

export interface IncentiveTask extends PaidStep {
  /**
   * The lowest level: these steps have a status but no `dollarAmount` or `frequency` of their own.
   */
  subTasks?: IncentiveStep[];
}

export interface IncentiveSubProgram extends PaidStep {
  description?: string;
  tasks?: IncentiveTask[];
}

export interface IncentiveProgram extends PaidStep {
  activityCode?: string;
  cardType?: string;
  description?: string;
  isGatekeeper?: boolean;
  isSelfReported?: boolean;
  subPrograms?: IncentiveSubProgram[];
}

/**
 * Every field is optional, so a reader needs a fallback for each, including a missing `programs`
 * list.
 */
export interface IncentivesAnswer {
  dollarAmountCap?: number;
  earnedDollarAmount?: number;
  healthyRewardsEnrolled?: boolean;
  manageMyRewards?: boolean;
  programs?: IncentiveProgram[];
  renewalDate?: string;
  /** "POINTS" for a points program. */
  rewardType?: string;
  valueAddedBenefits?: { actionText?: string; actionType?: string; actionUrl?: string; cardType?: string }[];
}

export interface IncentiveActivitiesAnswer {
  activities?: { completionDate: string; dollarAmount: number; id: string; title: string }[];
}

/** Behavioral health rewards: what the member is paid for. */
export class BhrApi extends createApi({
  bhrControllerGetBhrActivities: get<(mbrUid: string, filter?: string) => IncentiveActivitiesAnswer>(
    `${MEMBER}/bhr/activities`,
    { query: ['filter'] },
  ),
  bhrControllerGetBhrIncentives: get<(mbrUid: string, filter?: string) => IncentivesAnswer>(
    `${MEMBER}/bhr/incentives`,
    { query: ['filter'] },
  ),
}) {}

export interface BadgesAnswer {
  achievements?: {
    achievementId: string;
    earnedBadge?: string;
    earnedPoints?: number;
    targetBadge?: string;
    targetPoints?: number;
  }[];
}

export class BadgesApi extends createApi({
  badgesControllerGetBadges: get<(mbrUid: string) => BadgesAnswer>(`${MEMBER}/badges`),
}) {}
