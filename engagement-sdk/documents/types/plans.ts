/**
 * These types describe the content documents for action plans: the plans with their dialogs and
 * widget, the plan videos, the messages that ask about a plan, the device lines and the
 * self-reported activities. They exist for the compiler alone and check nothing when a document
 * arrives, so a missing required field shows up only where it is read. A field marked optional may
 * be absent from a document, and its readers have to allow for that. `Picture` is the shared shape
 * for images that come as an object, while some screens hold an image as a plain string.
 */
interface Picture {
  url: string;
}

/**
 * The five keys of `images` are all required, so code may index any of them without a check.
 * `deviceRequired` may be absent, which a plain truth test treats like false.
 */
export interface PlanCmsEntry {
  assetType: string;
  deviceRequired?: boolean;
  id: string;
  images: Record<'card' | 'current' | 'details' | 'inactive' | 'progress', Picture>;
  planDetailDesc: string;
  planDetailTitle: string;
  planListSubtitle: string;
  planName: string;
  steps: { description: string; id: string; stepTitle: string }[];
  widgetSubtitle: string;
}

/**
 * `Tier` adds one key beside 'basic', and pictures and labels share the same pair.
 * `RewardsDialog<'elite'>`, for example, has `images.basic`, `images.elite`, `labels.basic` and
 * `labels.elite`.
 */
interface RewardsDialog<Tier extends string> {
  images: Record<'basic' | Tier, Picture>;
  labels: Record<'basic' | Tier, string>;
  text: string;
  title: string;
}

interface ActivityDialog {
  buttonOneText: string;
  buttonTwoText: string;
  text: string;
  title: string;
}

export interface ActionPlansCmsContent {
  actionPlans: PlanCmsEntry[];
  addDeviceScreen: { bottomButtonText: string; description: string; image: string; subtitle: string; title: string };
  dialogs: Record<'startChallenge' | 'switchActionPlan' | 'switchActivity', ActivityDialog> & {
    monetary: RewardsDialog<'rewards'>;
    nonMonetary: RewardsDialog<'elite'>;
  };
  /**
   * Optional at both levels, so reading the address takes
   * `imageResources?.confettiBackground?.url`.
   */
  imageResources?: { confettiBackground?: Picture };
  listScreen: { subtitle: string; title: string };
  stringResources?: Record<string, string>;
  widget: {
    completedButtonText: string;
    feedbackText?: string[];
    footerCtaText: string;
    footerText: string;
    inProgressButtonText: string;
    step1title: string;
    step2title: string;
    step3title: string;
    step4title: string;
    step5title: string;
    title: string;
  };
}

/**
 * `feedback` carries its own buttons and labels beside the outer ones, so a key looked up in the
 * wrong pair can give undefined or a different text.
 */
interface PlanVideos {
  buttons: Record<string, string>;
  feedback: { buttons: Record<string, string>; labels: Record<string, string> };
  labels: Record<string, string>;
  videos: Record<string, { id: string; title: string }>;
}

/** Its body is under either name. */
export type PlanVideosCmsContent = { _default: PlanVideos } | { default: PlanVideos };

/** The tags go by the text of the button that was pressed. */
type AnswerTags = Partial<Record<string, string>>;

export interface NudgeLabels {
  actionPlanDashboardUrl: string;
  allowedPages: string;
  closeBtn: string;
  days: string;
  differentPlan: string;
  goalSet: string;
  later: string;
  maybLater: string;
  /**
   * A lookup may give undefined, as not every button text needs a tag. Because the keys are the
   * texts themselves, a changed button text finds its tag only if the key here changes with it.
   */
  mobileAnalytics: { NGNA: AnswerTags; NP: AnswerTags };
  moreTime: string;
  needMoreTime: string;
  /**
   * The day limits are strings and must be turned into numbers before they are compared with each
   * other: as text, '10' sorts before '9'.
   */
  ngnaDaysLimit: string;
  noBtn: string;
  noGoal: string;
  npDaysLimit: string;
  planLevelFeedback: string;
  /** What stands for the member in the query. */
  queryMcid?: string;
  showView: string;
  /** How each answer is reported. */
  status: Record<'inbox' | 'later' | 'no' | 'yes', string>;
  tryDifferent: string;
  yesBtn: string;
}

/** The texts of the messages that ask how a plan is going. */
export interface EngageMessagingCmsContent {
  default: { labels: NudgeLabels; query: string };
}

/** By device type, the line under a device's name. */
export interface DevicesCmsContent {
  deviceTagLines: Record<string, string>;
}

export interface SelfReportedActivity {
  activity: string;
  activityDate: string;
  /** How many days back a report may lie. */
  activityDateRange?: number;
  activityHours?: string;
  activityId: string;
  /**
   * Present only for an activity that offers a choice. The labels for hours, steps and calories
   * are optional on their own, so none of them follows from this one.
   */
  activitySelector?: {
    activityHeader: string;
    selectorErrorLabel: string;
    selectorOptions: { label: string; value: string }[];
    selectorValue: string;
  };
  description: string;
  errorCaloriesLabel?: string;
  errorDateLabel: string;
  errorHoursLabel?: string;
  errorStepsLabel?: string;
  headerDescription?: string;
  smartRewardsActivityCalories?: string;
  smartRewardsActivityDate: string;
  stepsLimitErrorLabel?: string;
  stepsTitle?: string;
  title: string;
  validationErrorLabel?: string;
}

export interface SelfReportingCmsContent {
  activities: SelfReportedActivity[];
  datePlaceHolder: string;
  footer: string;
  reportSuccess: string;
  select: string;
  selectDate: string;
  submitBtn: string;
  tags: { code: string; tag: string }[];
}
