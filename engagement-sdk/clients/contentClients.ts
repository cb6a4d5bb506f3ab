/*
 * Fetches published documents as parsed JSON, passing the language as an `Accept-Language` header.
 * `GenericContentApi` takes any document id and adds its configured language, while
 * `HealthNewsContentApi` has one method for each fixed document and leaves the language to the
 * caller.
 */
import { consoleLog } from '@core/utils';

import { type ApiFetch, createApi, get, type RequestOptions } from './createApi';

/**
 * The language comes after any path parameter and before the options; when it is not given, the
 * header is left out.
 */
const LANGUAGE = { headers: { language: 'Accept-Language' } };

/** The documents that the editors publish, each read from below the content path. */
class DocumentApi extends createApi({
  getContent: get<(contentId: string, language?: string) => unknown>('/{contentId}', LANGUAGE),
}) {}

export class GenericContentApi {
  private readonly documents: DocumentApi;

  constructor(
    readonly configuration: { basePath: string; language: string },
    fetch: ApiFetch,
  ) {
    // Only a warning: the client is built all the same.
    if (!configuration.basePath) consoleLog.warn('API initialized without a basePath');
    this.documents = new DocumentApi(configuration.basePath, fetch);
  }

  getContent(contentId: string, options?: RequestOptions): Promise<unknown> {
    // The language has to be passed even if undefined, or `options` would move into its place and
    // end up as header text.
    return this.documents.getContent(contentId, this.configuration.language, options);
  }
}

export class HealthNewsContentApi extends createApi({
  getCategories: get<(language?: string) => unknown>('/HN_CATEGORY_RN_V1', LANGUAGE),
  getDashboard: get<(language?: string) => unknown>('/MYHEALTH_DASHBOARD_RN_V1', LANGUAGE),
  getExplore: get<(language?: string) => unknown>('/HN_EXPLORE_RN_V1', LANGUAGE),
  getSavedList: get<(language?: string) => unknown>('/HN_SAVEDLIST_RN_V1', LANGUAGE),
  getWhatsNew: get<(language?: string) => unknown>('/HN_WHATSNEW_RN_V1', LANGUAGE),
}) {}
