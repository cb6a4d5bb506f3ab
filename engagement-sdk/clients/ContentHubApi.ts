/*
 * Describes the endpoints that list, fetch, search and update a member's content items. The
 * listing and the update share one record type.
 */
import type { HttpResponse } from '@platform/http';

import type { ArticleAnswer } from './ActivityContentApi';
import { type ContentType, contentTypes } from './contentTypes';
import { createApi, get, put } from './createApi';
import { MEMBER } from './paths';

export const ContentItem2 = { ContentTypeEnum: contentTypes };

/**
 * Leave isSaved out when only reading is reported. ContentHubService tests it against undefined,
 * so even isSaved: false makes the whole update count as attended.
 */
export interface ContentItemUpdate {
  contentType: ContentType;
  isRead?: boolean;
  isSaved?: boolean;
  secondsSpent?: number;
  thumbStatus?: string;
  topicId: string;
}

/**
 * The search has optional parameters by position: to filter by categoryId alone, pass undefined
 * for skip, top and contentType.
 */
export class ContentHubApi extends createApi({
  contentHubControllerGet: get<(mbrUid: string) => { contents?: ContentItemUpdate[] }>(`${MEMBER}/contenthub`),
  contentHubControllerGetItem: get<
    (mbrUid: string, articleId: string, contentType: ContentType, version?: string) => ArticleAnswer
  >(`${MEMBER}/contenthub/{articleId}`, { query: ['contentType', 'version'] }),
  contentHubControllerSearchContentFeed: get<
    (
      mbrUid: string,
      q: string,
      skip?: number,
      top?: number,
      contentType?: ContentType,
      categoryId?: string,
    ) => HttpResponse
  >(`${MEMBER}/contenthub/feed/search`, {
    query: ['q', 'skip', 'top', 'contentType', 'categoryId'],
    rawResponse: true,
  }),
  contentHubControllerUpdate: put<(mbrUid: string, update: { contents: ContentItemUpdate[] }) => HttpResponse>(
    `${MEMBER}/contenthub`,
    { isRepeatable: true, rawResponse: true },
  ),
}) {}
