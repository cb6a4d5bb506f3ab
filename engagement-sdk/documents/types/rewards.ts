import type { DocumentLink } from './programs';

/** One way to open what the member can earn by; `code` is the action type that it belongs to. */
export interface RewardsSsoEntry extends DocumentLink {
  code: string;
}

/** Places in its templates are written "{date}" or, in `pointsPeriod`, "[[frequency]]". */
export interface RewardsCmsContent {
  collectRewardsDollars: {
    completed: string;
    sso?: RewardsSsoEntry[];
    tobaccoFreeActionUrl: string;
    viewNow: string;
  };
  collectRewardsPoints: {
    activities: { code: string; title: string }[];
    completionMessage: string;
    /** The pictures go by milestone and status: "M1_COMPLETED", "COMPLETED" or "default_M1". */
    creditType: { code: string; images?: Record<string, string>; title: string }[];
    milestones: {
      activitiesDisclaimer?: string;
      body: string;
      code: string;
      completionMessage?: string;
      lockedDisclaimer: string;
      screenTitle: string;
      title: string;
    }[];
    milestoneTitle: string;
    points: string;
  };
  howToEarnRewardsPoints: {
    completed: string;
    points: string;
    pointsEarned: string;
    /** `code` is that of a program, or of a group of them. */
    programs: { code: string; description?: string; link?: DocumentLink; pointsPeriod: string; title: string }[];
  };
  myRewards: {
    activityTracker: { activityCode: string; activityId: string; link: string }[];
    isReportedLog: boolean;
    stepConversionData: StepConversionData;
    tags?: { code: string; tag: string }[];
  };
}

/** What an activity counts as in steps. */
export interface StepConversionData {
  activityLabel: string;
  conversionData: { activity: string; duration: string; id: string; steps: string }[];
  conversionLabel: string;
  durationLabel: string;
  title: string;
}

interface BadgeEntry {
  code: string;
  image: string;
  title: string;
}

export interface BadgeCategoryEntry {
  badges: BadgeEntry[];
  code: string;
  description: string;
  /** The picture of a category in which nothing has been earned. */
  imageInactive: string;
  tasksNotes?: string;
  title: string;
}

export interface BadgesCmsContent {
  categories: BadgeCategoryEntry[];
  completed: string;
  notStarted: string;
}
