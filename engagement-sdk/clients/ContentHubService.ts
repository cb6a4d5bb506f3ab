import type { HttpResponse } from '@platform/http';

import type { ServiceScope } from '../core/types';
import { ContentHubApi, type ContentItemUpdate } from './ContentHubApi';

/** Keeps what the member has read and saved. */
export class ContentHubService {
  private readonly contentHubApi: ContentHubApi;

  constructor({ fetchApi, serviceParams }: ServiceScope) {
    this.contentHubApi = new ContentHubApi(serviceParams.basePath, fetchApi);
  }

  /** That something has been read is noted by the app itself, so it troubles no representative. */
  updateContentItem(mbrUid: string, update: { contents: ContentItemUpdate[] }): Promise<HttpResponse> {
    const unattended = update.contents.every(({ isSaved, thumbStatus }) => isSaved === undefined && !thumbStatus);
    return this.contentHubApi.contentHubControllerUpdate(mbrUid, update, { unattended });
  }
}
