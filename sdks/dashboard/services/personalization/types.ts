import type { Dashboard } from '@core/models';

type Category = Dashboard.ActionItem.Category;
type Origin = Dashboard.ActionItem.Origin;
type Subcategory = Dashboard.ActionItem.Subcategory;

export type ActionType = 'current' | 'past';

export interface Destination {
  parameters?: Record<string, unknown>;
  /** An app path or a web address, as the link type says. */
  route: string;
}

export interface ActionItem {
  category?: Category;
  /** May hold HTML. */
  content?: string;
  contentCTA?: string;
  /** Only on the items that the app itself holds. */
  contentKey?: string;
  destination: Destination;
  headerContent: string;
  id: string;
  isDismissible: boolean;
  /** A decimal in text. */
  likelihoodScore: string;
  linkType: Dashboard.ActionItem.LinkType;
  relevancyWeight: number;
  status: Dashboard.ActionItem.Status;
  subcategory?: Subcategory;
  updatedOn?: Date;
}

/** The ids are those of the engine's answer, which events about the list must quote. */
export interface ActionItemsResult {
  /** The list is empty because it could not be loaded. */
  hasFailed?: boolean;
  items: ActionItem[];
  nbaExperimentationId?: string;
  nbaModelId?: string;
  nbaResponseId?: string;
  nbaRootResponseId?: string;
  personFactsLastUpdatedTimestamp?: string;
  personalizedSessionId?: string;
}

/** A recommended question for the assistant that asks the same as one of the app's own. */
export interface DuplicatePrePrompt {
  dynamicActionId: string;
  dynamicContent: string;
  staticActionId: string;
}

interface ItemEventRequest {
  category?: Category;
  eventAction?: Dashboard.ActionItem.Status;
  id: string;
  origin: Origin;
  responseId?: string;
  subOrigin?: string;
  subcategory?: Subcategory;
}

interface ListEventRequest {
  event: string;
  origin: Origin;
  subOrigin: string;
}

export type ActionEventRequest = ItemEventRequest | ListEventRequest;

export interface ImpressionRequest {
  actions: {
    actionList: { id: string; likelihoodscore: string; relevancyscore: number; uiDisplayOrder: number }[];
    category?: Category;
    destination: Origin;
    experimentationId?: string;
    modelId?: string;
    responseId?: string;
    subCategory?: Subcategory;
    subDestination: Dashboard.ActionItem.NbaSubDestination;
  }[];
  personFactsLastUpdatedTimestamp?: string;
  responseId?: string;
  sessionId?: string;
}

export interface PersonalizationSession {
  personalizedSessionId: string;
}
