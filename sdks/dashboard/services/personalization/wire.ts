/**
 * Describes the engine's answers as they arrive, before they become the app's own items. Scores
 * and dates are text, and an item is sure to have only its `actionId`, so a reader must handle
 * gaps elsewhere.
 */
export interface ActionItemDTO {
  actionId: string;
  body?: string;
  callToAction?: string;
  header?: string;
  isDismissible?: boolean;
  likelihoodscore?: string;
  link?: { parameters?: Record<string, unknown>; type: string; url: string };
  nbaCategory?: string;
  nbaSubCategory?: string;
  relevancyscore?: string;
  status?: string;
  updatedOn?: string;
}

export interface ActionItemsResponse {
  actionList?: ActionItemDTO[];
  nbaExperimentationId: string;
  nbaModelId: string;
  nbaResponseId: string;
  nbaRootResponseId: string;
  personFactsLastUpdatedTMS: string;
  personalizedSessionId: string;
}

export type InteractionTagsResponse = Partial<Record<'analyticsAction' | 'analyticsState' | 'navigation', string[]>>;
