import { isPlainObject } from '@core/utils';

import { HealthNewsContentApi } from '../../clients/contentClients';
import type { ServiceScope } from '../../core/types';
import { DocumentService } from '../../documents/DocumentService';
import type { ExploreCmsContent, VideosCmsContent, WhatsNewCmsContent } from '../../documents/types/news';
import { getOrSet } from '../../utils/getOrSet';
import { HealthNewsContentTransformer } from './HealthNewsContentTransformer';

/** What the editors publish for the health news, in the language of the app. */
export class HealthNewsContentService {
  private readonly api: HealthNewsContentApi;
  private readonly documents = new Map<string, Promise<unknown>>();
  private readonly transformer = new HealthNewsContentTransformer();
  private readonly videos: DocumentService<VideosCmsContent>;

  constructor(private readonly scope: ServiceScope) {
    this.api = new HealthNewsContentApi(scope.serviceParams.contentPath, scope.fetchApi);
    this.videos = new DocumentService(scope, 'HN_VIDEOS_ID_RN_V1');
  }

  async getExplore() {
    const document = await this.read('MHN_EXPLORE', () => this.api.getExplore(this.scope.language));
    return this.transformer.transformHealthExplore(document as ExploreCmsContent);
  }

  async getWhatsNewLabels() {
    const document = await this.read('MHN_FORYOU', () => this.api.getWhatsNew(this.scope.language));
    return this.transformer.transformWhatsNewLabels(document as WhatsNewCmsContent);
  }

  /** The videos that are hosted elsewhere, by the id of their item. */
  getVideos(): Promise<VideosCmsContent> {
    return this.videos.getContent();
  }

  /** Keeps a document by the field that marks it. An answer without that is a failure, and is not kept. */
  private read(mark: string, load: () => Promise<unknown>): Promise<unknown> {
    return getOrSet(this.documents, mark, async () => {
      const document = await load();
      if (!isPlainObject(document) || !(mark in document)) throw new Error(`The answer holds no ${mark}`);
      return document;
    });
  }
}
