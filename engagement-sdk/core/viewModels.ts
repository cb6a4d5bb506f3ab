/*
 * Merges the areas' tables of view models into one and derives from it the type that links a name
 * to its class. If two areas use the same name, the later spread wins, so names have to be unique
 * across the tables.
 */
import { lazyParts } from '@core/utils';

import { actionPlanViewModels } from '../actionPlans/viewModels';
import { carePlanViewModels } from '../carePlans/viewModels';
import { consultationViewModels } from '../consultations/viewModels';
import { dashboardViewModels } from '../dashboard/viewModels';
import { deviceViewModels } from '../devices/viewModels';
import { healthNewsViewModels } from '../healthNews/viewModels';
import { programViewModels } from '../programs/viewModels';
import { questionnaireViewModels } from '../questionnaires/viewModels';
import { rewardsViewModels } from '../rewards/viewModels';

/** The classes by the names under which screens ask for them. */
export const defaultViewModels = lazyParts({
  // One line for each area's table, `{ badges: () => BadgesViewModel }`.
  ...actionPlanViewModels,
  ...carePlanViewModels,
  ...consultationViewModels,
  ...dashboardViewModels,
  ...deviceViewModels,
  ...questionnaireViewModels,
  ...programViewModels,
  ...healthNewsViewModels,
  ...rewardsViewModels,
});

/**
 * useViewModel takes its permitted names and its return types from here, so an entry in an area's
 * table is enough to make a name usable with the right state.
 */
export type ViewModels = typeof defaultViewModels;
