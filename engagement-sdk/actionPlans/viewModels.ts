/*
 * Registers the view models of the action plans under the names by which screens ask for them,
 * such as the actionPlanStep that the step screen passes to useViewModel. Each entry is a function
 * that returns the class itself, not an instance, so creating one is left to the caller.
 */
import { ActionPlanActivityViewModel } from './viewModels/ActionPlanActivityViewModel';
import { ActionPlanInAppViewModel } from './viewModels/ActionPlanInAppViewModel';
import { ActionPlanProgressViewModel } from './viewModels/ActionPlanProgressViewModel';
import { ActionPlanRateViewModel } from './viewModels/ActionPlanRateViewModel';
import { ActionPlanSetupViewModel } from './viewModels/ActionPlanSetupViewModel';
import { ActionPlanStepViewModel } from './viewModels/ActionPlanStepViewModel';
import { ActivityRateViewModel } from './viewModels/ActivityRateViewModel';
import { ChallengeViewModel, MealPlanViewModel } from './viewModels/contentViewModels';
import {
  ActionPlanAddDeviceViewModel,
  ActionPlanCarouselViewModel,
  ActionPlanHeaderCardViewModel,
  ActionPlanSelectViewModel,
} from './viewModels/linkViewModels';

/**
 * The functions put off reading the imported classes until an entry is called, so modules that
 * import each other can finish loading first. Renaming a key breaks the screens that look it up.
 */
export const actionPlanViewModels = {
  actionPlanActivity: () => ActionPlanActivityViewModel,
  actionPlanAddDevice: () => ActionPlanAddDeviceViewModel,
  actionPlanCarousel: () => ActionPlanCarouselViewModel,
  actionPlanChallenge: () => ChallengeViewModel,
  actionPlanHeaderCard: () => ActionPlanHeaderCardViewModel,
  actionPlanInApp: () => ActionPlanInAppViewModel,
  actionPlanMealPlan: () => MealPlanViewModel,
  actionPlanProgress: () => ActionPlanProgressViewModel,
  actionPlanRate: () => ActionPlanRateViewModel,
  actionPlanSetup: () => ActionPlanSetupViewModel,
  actionPlansSelect: () => ActionPlanSelectViewModel,
  actionPlanStep: () => ActionPlanStepViewModel,
  activityRate: () => ActivityRateViewModel,
};
