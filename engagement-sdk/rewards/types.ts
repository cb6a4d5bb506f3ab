import type {
  IncentiveActivitiesAnswer,
  IncentiveProgram,
  IncentivesAnswer,
  IncentiveSubProgram,
  IncentiveTask,
  MilestoneActivitiesAnswer,
  MilestonesAnswer,
  RewardProgramsAnswer,
} from '../clients/RewardsApi';
import type { RewardsCmsContent, RewardsSsoEntry } from '../documents/types/rewards';

export const COMPLETED = 'COMPLETED';
export const POINTS = 'POINTS';

export enum RewardItemType {
  MONETARY,
  POINTS,
}

/** A row under a way to earn: a part of it, a task of that part, or a step of that task. */
export interface RewardBreakdown {
  amount?: string;
  breakdowns?: RewardBreakdown[];
  description?: string;
  frequency?: string;
  showAmount?: boolean;
  status?: string;
  statusText?: string;
  title?: string;
}

/** What a way to earn shows. Its amounts are finished texts. */
export interface RewardData {
  /** Its parts are alternatives, which open one by one. */
  accordionMode?: boolean;
  alreadyEarned?: string;
  amount: string;
  breakdowns?: RewardBreakdown[];
  frequency?: string;
  pointsText?: string;
  ssoConfig?: RewardsSsoEntry;
  status: 'COMPLETED' | 'INPROGRESS';
  statusText?: string;
}

export interface BhrTask extends IncentiveTask {
  subTasks: NonNullable<IncentiveTask['subTasks']>;
}

export interface BhrSubProgram extends IncentiveSubProgram {
  tasks: BhrTask[];
}

/** A way to earn. */
export interface BhrProgram extends IncentiveProgram {
  rewardData: RewardData;
  subPrograms: BhrSubProgram[];
}

export interface BhrIncentives extends IncentivesAnswer {
  manageMyRewards: boolean;
  programs: BhrProgram[];
  renewalDate: string;
}

export type BhrActivity = NonNullable<IncentiveActivitiesAnswer['activities']>[number];

type WireMilestone = NonNullable<MilestonesAnswer['milestones']>[number];

export interface RewardMilestone extends WireMilestone {
  activityDisclaimer?: string;
  body: string;
  completionMessage: string;
  earnedPointsLabel: string;
  imageUrl: string;
  lockedDisclaimer: string;
  /** From 0 to 100, or more. */
  pointsPercentage: number;
  screenTitle: string;
  title: string;
}

export interface RewardMilestones extends MilestonesAnswer {
  milestones: RewardMilestone[];
}

export type RewardActivity = NonNullable<MilestoneActivitiesAnswer['activities']>[number] & { title: string };

export type RewardProgram = NonNullable<RewardProgramsAnswer['programs']>[number] & {
  programContent?: RewardsCmsContent['howToEarnRewardsPoints']['programs'][number];
  rewardData: RewardData;
};

/** One category of badges. */
export interface Achievement {
  achievementId: string;
  completed: boolean;
  description: string;
  imageUrl: string;
  inProgress: boolean;
  nextLevelLabel: string;
  progressLabel: string;
  /** From 0 to 100, or more. */
  progressPercentage: number;
  title: string;
}

export interface BadgesModel {
  achievements: Achievement[];
}
