import type { ActionPlansCmsContent } from '../../documents/types/plans';
import type { ProgramUIModel } from '../../programs/data/types';
import type { RecommendedTopic } from './RecommendationTransformer';

export type PlanEntry = ActionPlansCmsContent['actionPlans'][number];

/** What can be recommended, by the names that the back end has for the kinds. */
export type RecommendedItem =
  | ({ assetType: 'action_plans' } & PlanEntry)
  | ({ assetType: 'products' } & ProgramUIModel)
  | ({ assetType: 'topics' } & RecommendedTopic);
