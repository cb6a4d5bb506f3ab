import type { TopicRecord } from '../clients/HealthNewsApi';

/** What the member thinks of an item. */
export enum Liked {
  DOWN = 'DOWN',
  NONE = 'NONE',
  UP = 'UP',
}

export function translateLiked(thumbStatus?: string | null): Liked {
  if (thumbStatus === 'UP') return Liked.UP;
  return thumbStatus === 'DOWN' ? Liked.DOWN : Liked.NONE;
}

/** An item of the health news, as a card shows it. */
export interface ContentDetail extends Omit<TopicRecord, 'category'> {
  category: { id?: string; name?: string };
  /** The address of its picture, whether or not there is one. */
  image: string;
}

export interface TopicPagination {
  currentPage?: number;
  lastTopicIndex?: number;
  nextPage?: number;
  total?: number;
}

export interface TopicsResult {
  pagination?: TopicPagination;
  topics: ContentDetail[];
}

export interface HealthNewsCategory {
  categoryId: string;
  categoryName?: string;
  displayOrder?: number;
  pagination: TopicPagination;
  topics: ContentDetail[];
}

/** A topic that the search page offers. */
export interface ExploreEntry {
  description: string;
  exploreId: string;
  imagePath: string;
  title: string;
}

/** A partner whose articles are web pages. */
export const QUELLAN = 'Quellan';

/** Stands for the care manager's messages where a category is named. */
export const HEALTHWISE = 'Healthwise';
