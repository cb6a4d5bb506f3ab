/*
 * Maps the names under which the action plan view models are asked for to functions that return
 * their classes. What comes back is the class and not an instance, so constructing it is left to
 * the caller.
 */
import { ActionPlanActivityViewModel } from './ActionPlanActivityViewModel';
import { ActionPlanInAppViewModel } from './ActionPlanInAppViewModel';
import { ActionPlanProgressViewModel } from './ActionPlanProgressViewModel';
import { ActionPlanRateViewModel } from './ActionPlanRateViewModel';
import { ActionPlanSetupViewModel } from './ActionPlanSetupViewModel';
import { ActionPlanStepViewModel } from './ActionPlanStepViewModel';
import { ActivityRateViewModel } from './ActivityRateViewModel';
import { ChallengeViewModel, MealPlanViewModel } from './contentViewModels';
import {
  ActionPlanAddDeviceViewModel,
  ActionPlanCarouselViewModel,
  ActionPlanHeaderCardViewModel,
  ActionPlanSelectViewModel,
} from './linkViewModels';

/**
 * Wrapping each class in a function means that its import is read when the entry is called, not
 * while this module loads. The key is not always the class name in another case:
 * actionPlanChallenge gives ChallengeViewModel, and actionPlansSelect has an s that its class
 * lacks.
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
