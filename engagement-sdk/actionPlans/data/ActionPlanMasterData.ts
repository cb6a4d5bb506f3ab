import type { ActionPlansCmsContent } from '../../documents/types/plans';
import type { ActionPlan } from './ActionPlan';

export class RewardsDialog {
  constructor(
    readonly title: string,
    readonly text: string,
    readonly basicImageUrl: string,
    readonly tierImageUrl: string,
    readonly basicLabel: string,
    readonly tierLabel: string,
  ) {}
}

export class ActivityDialog {
  constructor(
    readonly title: string,
    readonly text: string,
    readonly buttonOneText: string,
    readonly buttonTwoText: string,
  ) {}
}

export class Dialogs {
  constructor(
    readonly monetary: RewardsDialog,
    readonly nonMonetary: RewardsDialog,
    readonly switchActivity: ActivityDialog,
    readonly startChallenge: ActivityDialog,
    readonly switchActionPlan: ActivityDialog,
  ) {}
}

export class ActionPlanMasterImages {
  constructor(readonly confettiBackground: string) {}
}

/** The texts of the active plan's card. */
export class ActiveActionPlanWidget {
  constructor(
    readonly title: string,
    readonly inProgressButtonText: string,
    readonly completedButtonText: string,
    readonly feedbackText: string[],
    readonly footerText: string,
    readonly footerCtaText: string,
    readonly step1title: string,
    readonly step2title: string,
    readonly step3title: string,
    readonly step4title: string,
    readonly step5title: string,
  ) {}
}

/** Everything that the screens of the plans need. */
export class ActionPlanMasterData {
  constructor(
    readonly widget: ActiveActionPlanWidget,
    readonly listScreen: ActionPlansCmsContent['listScreen'],
    readonly actionPlans: ActionPlan[],
    readonly addDeviceScreen: Partial<ActionPlansCmsContent['addDeviceScreen']> | undefined,
    readonly dialogs: Dialogs,
    readonly strings: ReadonlyMap<string, string>,
    readonly images: ActionPlanMasterImages,
  ) {}

  get activeActionPlan(): ActionPlan | undefined {
    return this.actionPlans.find(({ inProgress }) => inProgress);
  }

  getStringOrEmpty(id: string): string {
    return this.strings.get(id) ?? '';
  }
}
