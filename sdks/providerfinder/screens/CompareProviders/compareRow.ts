import type { ProviderAffiliationsRequest, ProviderDetails, ProviderPlansRequest } from '../../services/types';
import type { ReviewRating } from '../../services/wire';

/** What a row compares, and so how its cells are drawn. */
export enum ViewType {
  Affiliations = 'Affiliations',
  AfterHoursPhone = 'AfterHoursPhone',
  Email = 'Email',
  InsurancePlan = 'InsurancePlan',
  Link = 'Link',
  List = 'List',
  OfficeHours = 'OfficeHours',
  Rating = 'Rating',
  RecognitionAwards = 'RecognitionAwards',
  TeleHealth = 'TeleHealth',
  Text = 'Text',
}

export enum Position {
  Left = 'Left',
  Right = 'Right',
}

/** One provider's share of a row. A field that would be empty is left out. */
export interface RowData {
  affiliationsRequest?: ProviderAffiliationsRequest;
  list?: string[];
  plans?: { content: string; request: ProviderPlansRequest };
  rating?: { content: { addReview: string; ratingsText: string }; ratings?: ReviewRating; showReview: boolean };
  texts?: string[];
}

export interface CompareField {
  getData: (provider: ProviderDetails) => RowData;
  title: string;
  viewType: ViewType;
}

export interface CompareRow extends Pick<CompareField, 'title' | 'viewType'> {
  /** The left provider's, then the right one's. */
  data: RowData[];
}
